import { iconButton, list, node, panel, type Tree } from '@/component/layout';

/** What the title bar and the bar at the foot leave to a page of the inn's frames. */
export const [HEAD, FOOT] = [84, 106];

/** The paper at the foot of a page, 692 wide. */
export const paperBox = <const Children extends readonly Tree[]>(height: number, children: Children) =>
  node('Box', { x: 14, width: 692, bottom: FOOT + 14, height }, [
    panel({ x: 0, y: 0, width: 692, height }),
    ...children,
  ]);

/** A page of cards on one panel, which explains itself. */
export const cardPage = (cards: { repeatX: number; spaceX: number; margin: string }) =>
  node('View', { width: 720 }, [
    panel({ left: 14, right: 14, top: HEAD + 14, bottom: FOOT + 14, ridge: true }),
    list({ var: 'listView', left: 24, right: 24, top: HEAD + 26, bottom: FOOT + 26, spaceY: 12, ...cards }),
    iconButton('rule', { var: 'ruleBtn', right: 24, top: 16 }),
  ]);
