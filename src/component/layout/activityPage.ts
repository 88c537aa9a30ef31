import { panel } from './grounds';
import { node, type Tree } from './node';
import { skinned } from './picture';
import { skins } from './skins';

const MARGIN = 14;
const GAP = 16;
/** The picture goes on behind the panel's corners. */
const OVERLAP = 30;

/**
 * A page of an activity, above the bar at the foot: `headBox` for its `ActivityHead` takes what the stage has to spare, and
 * the children lie on a paper panel, 692 wide and `height` high. `foot`: of a bar that is higher than usual.
 */
export function activityPage<const Children extends readonly Tree[]>(
  { height = 820, foot = skins.lacquerBottom.height }: { height?: number; foot?: number },
  children: Children,
) {
  const bottom = foot + GAP;
  return node('View', { width: 720 }, [
    node('Image', skinned('page', { left: 0, right: 0, bottom: 0, height: bottom + height - OVERLAP })),
    node('Box', { var: 'headBox', left: 0, right: 0, top: 0, bottom: bottom + height }),
    node('Box', { var: 'paperBox', x: MARGIN, width: 720 - 2 * MARGIN, bottom, height }, [
      panel({ x: 0, y: 0, width: 720 - 2 * MARGIN, height }),
      ...children,
    ]),
  ]);
}
