import { node, panel, type Tree } from '@/component/layout';

/** What the title bar and the bar at the foot leave to a page of the inn's frames. */
export const [HEAD, FOOT] = [84, 106];

/** The paper at the foot of a page, 692 wide. */
export const paperBox = <const Children extends readonly Tree[]>(height: number, children: Children) =>
  node('Box', { x: 14, width: 692, bottom: FOOT + 14, height }, [
    panel({ x: 0, y: 0, width: 692, height }),
    ...children,
  ]);
