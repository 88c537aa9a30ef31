/** What the layouts of a hero's screens share. */
import {
  button,
  emptyNote,
  heading,
  list,
  node,
  panel,
  popupFrame,
  smallButton,
  type Tree,
  well,
} from '@/component/layout';

type Parts = readonly Tree[];

/** The frame's bars: the tabs at the head, the way back at the foot. */
export const HEAD = 108;
export const FOOT = 106;
const MARGIN = 14;

/**
 * A page of the hero's frame, for a `WarriorBaseView`. `scene` lies over the hero's picture, which takes the stage's spare
 * height; `paper` on a panel of 692 by `height` below it; `foot` on the bar, right of the back button.
 */
export function warriorPage<const Scene extends Parts, const Paper extends Parts, const Foot extends Parts>(
  { height }: { height: number },
  { scene, paper, foot }: { scene: Scene; paper: Paper; foot: Foot },
) {
  const picture = { left: 0, right: 0, top: HEAD, bottom: FOOT + MARGIN + height };
  return node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
    paperBox({ height }, paper),
    node('Box', { var: 'showBox', ...picture }),
    node('Box', { var: 'bg', ...picture }, scene),
    node('Box', { left: 0, right: 0, bottom: 0, height: FOOT }, foot),
  ]);
}

/** A paper panel of 692 above the bar at the foot. */
export const paperBox = <const Children extends Parts>({ height }: { height: number }, children: Children) =>
  node('Box', { var: 'middelBg', x: MARGIN, width: 720 - 2 * MARGIN, bottom: FOOT + MARGIN, height }, [
    panel({ x: 0, y: 0, width: 720 - 2 * MARGIN, height }),
    ...children,
  ]);

/** Of a `gearSheet`. */
export const SHEET = 376;

/** The panel of a `GearSheet`. */
export const gearSheet = ({ text, bottom }: { text: string; bottom: number }) =>
  node('Box', { x: MARGIN, width: 720 - 2 * MARGIN, bottom, height: SHEET }, [
    panel({ x: 0, y: 0, width: 720 - 2 * MARGIN, height: SHEET }),
    heading({ text, x: 0, y: 42, width: 720 - 2 * MARGIN }),
    node('Box', { var: 'pieceBox', left: 0, right: 0, y: 0, height: SHEET }, [
      node('Box', { var: 'itemBox', x: 30, y: 88, width: 104, height: 104 }),
      node('Box', { var: 'titleBox', x: 10, y: 200, width: 144, height: 56 }),
      node('Box', { var: 'attrBox', x: 162, y: 86, width: 500, height: 150 }),
      node('Box', { var: 'costBox', x: 410, y: 244, width: 220, height: 34 }),
    ]),
    node('Box', { var: 'hintBox', x: 60, y: 94, width: 572, height: 130 }),
    button({ var: 'replaceBtn', kind: 'secondary', label: '替換', x: 162, y: 284, width: 200, height: 70 }),
    button({ var: 'upgradeBtn', label: '升級', pays: 'each', x: 410, y: 284, height: 70 }),
    button({ var: 'equipBtn', label: '裝備', x: 236, y: 262 }),
  ]);

/** The popup of a `GearReplaceView`. */
export const gearReplacePopup = (texts: { title: string; mark: string; nothing: string; toGet: string }) =>
  popupFrame({ title: texts.title, mark: texts.mark, height: 960 }, [
    node('Box', { var: 'itemBox', x: 40, y: 66, width: 104, height: 104 }),
    node('Box', { var: 'nameBox', x: 164, y: 62, width: 330, height: 40 }),
    node('Box', { var: 'attrBox', x: 164, y: 104, width: 340, height: 68 }),
    smallButton({ var: 'unequipBtn', kind: 'secondary', label: '卸下', x: 516, y: 92 }),
    well({ x: 24, top: 196, width: 624, bottom: 140 }),
    list({ var: 'pieceList', x: 36, top: 208, width: 600, bottom: 152, spaceY: 8 }),
    emptyNote({ text: texts.nothing, centerX: 0, centerY: 28 }),
    button({ var: 'toGetBtn', kind: 'secondary', label: texts.toGet, centerX: 0, bottom: 40 }),
  ]);
