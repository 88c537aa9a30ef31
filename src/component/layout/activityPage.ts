import { backButton } from './controls';
import { bottomBar } from './frames';
import { panel } from './grounds';
import { node, type Tree } from './node';
import { skinned } from './picture';
import { skins } from './skins';

const MARGIN = 14;
const GAP = 16;
/** The picture goes on behind the panel's corners. */
const OVERLAP = 30;

interface Page {
  height?: number;
  /** Of a bar that is higher than usual. */
  foot?: number;
}

const partsOf = <const Children extends readonly Tree[]>(
  { height = 820, foot = skins.lacquerBottom.height }: Page,
  children: Children,
) =>
  [
    node('Image', {
      ...skinned('page', { left: 0, right: 0, bottom: 0, height: foot + GAP + height - OVERLAP }),
      var: 'pageGround',
    }),
    node('Box', { var: 'headBox', left: 0, right: 0, top: 0, bottom: foot + GAP + height }),
    node('Box', { var: 'paperBox', x: MARGIN, width: 720 - 2 * MARGIN, bottom: foot + GAP, height }, [
      panel({ left: 0, right: 0, top: 0, bottom: 0 }),
      ...children,
    ]),
  ] as const;

/**
 * A page of an activity, above the bar at the foot: `headBox` for its `ActivityHead` takes what the stage has to spare, and
 * the children lie on a paper panel, 692 wide and `height` high.
 */
export const activityPage = <const Children extends readonly Tree[]>(page: Page, children: Children) =>
  node('View', { width: 720 }, partsOf(page, children));

/** The same as a screen of its own, with the way back. */
export const activityScreen = <const Children extends readonly Tree[]>(page: Page, children: Children) =>
  node('View', { width: 720 }, [...partsOf(page, children), bottomBar([backButton()])]);
