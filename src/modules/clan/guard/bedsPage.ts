import { iconButton, node, panel, skin, type Tree, titleBar } from '@/component/layout';

/** The bar at the foot. */
const FOOT = 122;
/** The beds of the picture lie so high above the paper. */
const BEDS = 118;

/** Two beds of the garden over a sheet of paper, which is equally high on every stage. */
export const bedsPage = <const Children extends readonly Tree[]>(
  { height, ...named }: { title: string; mark: string; height: number },
  children: Children,
) =>
  node('View', { width: 720 }, [
    node('Image', { skin: 'clan/guard/beds.jpg', x: 0, bottom: FOOT + height - 20, width: 720, height: 760 }),
    titleBar(named),
    iconButton('rule', { var: 'ruleBtn', left: 20, top: 98 }),
    node('Box', { left: 0, right: 0, bottom: FOOT + height, height: BEDS }, [
      node('Sprite', { var: 'roleView', x: 182, y: 0 }),
      node('Sprite', { var: 'targetRoleView', x: 538, y: 0 }),
      skin('riseArrow', { centerX: 0, y: -90, width: 54, height: 40 }),
    ]),
    node('Box', { x: 14, bottom: FOOT, width: 692, height }, [panel({ x: 0, y: 0, width: 692, height }), ...children]),
  ]);
