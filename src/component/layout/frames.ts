import type { Box, Label, List } from '@/engine';
import { backButton, iconButton } from './controls';
import { panel } from './grounds';
import { node, type Props, type Tree } from './node';
import { skinned } from './picture';
import { skins, skinUrl } from './skins';
import { sealMark, title } from './texts';
import { fontSize, gold } from './tokens';

type Parts = readonly Tree[];

interface Title {
  title?: string;
  /** The character of the module's seal, behind the title. */
  mark?: string;
}

const SEAL_GAP = 16;
const POPUP_SEAL = 32;
const PAGE_SEAL = 34;
/** The resources begin further to the right. */
const PAGE_SEAL_END = 260;

/** Lacquer board that hangs over the upper edge of a popup. Whatever title is set later stands in its middle, too. */
export function titleBoard({
  title: text = '',
  mark,
}: Title): Tree<{ titleBoard: Box; titleLabel: Label; titleMark: Box }> {
  const size = fontSize.title;
  const content = text.length * size + (mark ? SEAL_GAP + POPUP_SEAL : 0);
  const seal = mark ? [sealMark({ var: 'titleMark', text: mark, size: POPUP_SEAL, y: 24 })] : [];
  return node('Box', { var: 'titleBoard', centerX: 0, y: -32, width: Math.max(260, content + 110), height: 70 }, [
    node('Image', skinned('titleBoard', { left: 0, right: 0, y: 0, height: 70 })),
    node('HBox', { centerX: 0, height: 66, space: SEAL_GAP }, [
      title({ var: 'titleLabel', text, fontSize: size, color: gold[100], height: 66 }),
      ...seal,
    ]),
  ]);
}

/** Of a poster, from the frame's edge. */
const POSTER_INSET = 12;

/**
 * A popup that offers something under a painting of 648 × `posterHeight`. `posterBox` lies over the painting, for figures and
 * lights; the children lie over both.
 */
export function posterFrame<const Children extends Parts>(
  { poster, posterHeight, height, ...named }: Title & { poster?: string; posterHeight: number; height: number },
  children: Children,
) {
  const width = 672;
  const place = { x: POSTER_INSET, y: POSTER_INSET, width: width - 2 * POSTER_INSET, height: posterHeight };
  return node('View', { width, height }, [
    panel({ var: 'bg', width, height, anchorX: 0.5, centerX: 0, top: 0, bottom: 0 }),
    node('Image', { var: 'poster', ...(poster && { skin: poster }), ...place }),
    node('Box', { var: 'posterBox', ...place }),
    titleBoard(named),
    ...children,
    iconButton('close', { var: 'closeBtn', x: width - 47, y: -17 }),
  ]);
}

/** A paper panel over the dimmed screen, with its title and the button that closes it. */
export function popupFrame<const Children extends Parts>(
  { width = 672, height, ...named }: Title & { width?: number; height: number },
  children: Children,
) {
  return node('View', { width, height }, [
    // It unrolls from its middle line, and is as high as the view.
    panel({ var: 'bg', width, height, anchorX: 0.5, centerX: 0, top: 0, bottom: 0 }),
    titleBoard(named),
    ...children,
    iconButton('close', { var: 'closeBtn', x: width - 47, y: -17 }),
  ]);
}

/** Where nothing else lies on a page, hills fade in above the bar at its foot. */
const HILLS = { bottom: 100, height: 280 };

interface Page {
  /** A picture behind the head of the page, and where the paper below it begins. */
  backdrop?: string;
  paperFrom?: number;
}

/** A page that covers the whole stage. Its height follows the stage, so its parts keep to its edges. */
export function fullFrame<const Children extends Parts>({ backdrop, paperFrom = 0 }: Page, children: Children) {
  const picture = backdrop ? [node('Image', { skin: backdrop })] : [];
  const hills = node('Image', { skin: skinUrl('ridge'), left: 0, right: 0, ...HILLS });
  const page = skinned('page', { width: 720, anchorX: 0.5, centerX: 0, top: paperFrom, bottom: 0 });
  return node('View', { width: 720 }, [...picture, node('Image', { var: 'bg', ...page }, [hills]), ...children]);
}

/** In letters: a digit is half as wide. */
const lengthOf = (text: string) => text.length - (text.match(/\d/g)?.length ?? 0) / 2;

/** Lacquer bar at the head of a page. */
export function titleBar<const Children extends Parts = readonly []>(
  { title: text = '', mark, height = 84 }: Title & { height?: number },
  children?: Children,
) {
  const size = fontSize.title;
  const sealX = Math.min(28 + lengthOf(text) * size + SEAL_GAP, PAGE_SEAL_END - PAGE_SEAL);
  const seal = mark ? [sealMark({ text: mark, size: PAGE_SEAL, x: sealX, y: 27 })] : [];
  return node('Box', { left: 0, right: 0, top: 0, height }, [
    node('Image', skinned('lacquerTop', { left: 0, right: 0, top: 0, bottom: 0 })),
    title({ var: 'titleLabel', text, fontSize: size, color: gold[100], x: 28, height: 82 }),
    ...seal,
    ...((children ?? []) as Children),
  ]);
}

/** Lacquer bar at the foot of a page, for the way back, tabs and buttons. */
export const bottomBar = <const Children extends Parts>(children: Children) =>
  node('Box', { left: 0, right: 0, bottom: 0, height: skins.lacquerBottom.height }, [
    node('Image', skinned('lacquerBottom', { left: 0, right: 0, top: 0, bottom: 0 })),
    ...children,
  ]);

/** Feature tabs between the back button and the right end of a bar. Up to six stand side by side, more scroll. */
export const featureTabs = <const Var extends string = 'tabList'>(
  props: Props<'List', Var> = {},
): Tree<Record<Var, List>> =>
  node('List', {
    var: 'tabList' as Var,
    ...(props.x === undefined && { centerX: 48 }),
    y: 12,
    height: 88,
    repeatY: 1,
    spaceX: 12,
    ...props,
  });

/** The way back and the tabs at the foot, the chosen page in `infoView`. */
const tabParts = <const Children extends Parts = readonly []>(children?: Children) =>
  [
    node('Sprite', { var: 'infoView', left: 0, right: 0, top: 0, bottom: 0 }),
    ...((children ?? []) as Children),
    bottomBar([backButton(), featureTabs()]),
  ] as const;

/** A page for each child of a feature, on paper. */
export const tabFrame = <const Children extends Parts = readonly []>(page: Page = {}, children?: Children) =>
  fullFrame(page, tabParts(children));

/** A painting for the tallest stage. Lower ones show its middle. */
export const painting = () => node('Image', { var: 'bg', width: 720, height: 1580, x: 0, centerY: 0 });

/** The same for pages with paintings of their own: the screen opens out of that of the first one. */
export const paintedTabFrame = () => node('View', { width: 720 }, [painting(), ...tabParts()]);
