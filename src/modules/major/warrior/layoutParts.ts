/** What the layouts of a hero's screens share. */
import { node, panel, type Tree } from '@/component/layout';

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
