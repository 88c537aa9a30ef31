import { heading, iconButton, ink, node, onDark, panel, smallButton, type Tree } from '@/component/layout';

/** What the title bar and the bar at the foot leave to a page. */
export const [HEAD, FOOT] = [84, 120];

export const filling = { left: 0, right: 0, top: 0, bottom: 0 };
/** Letters on a picture. */
export const rimmed = { color: onDark.text, stroke: 4, strokeColor: ink[900] };

/** Beside and below the paper of a gu's page. */
const MARGIN = 14;
const PAPER = 720 - 2 * MARGIN;

/** A page of a gu, for a `GuInfoBaseView`: its picture takes the stage's spare height, its facts stand on paper below it. */
export const guPage = <const Children extends readonly Tree[]>(height: number, children: Children) =>
  node('View', { left: 0, right: 0, top: 0, bottom: 0 }, [
    node('Box', { x: MARGIN, width: PAPER, bottom: FOOT, height }, [
      panel({ x: 0, y: 0, width: PAPER, height }),
      ...children,
    ]),
    // Its plate of power hangs over the paper.
    node('Box', { var: 'showBox', left: 0, right: 0, top: HEAD, bottom: FOOT + height }),
    node('Box', { var: 'markBox', x: 112, top: HEAD + 26, width: 72 }),
    node('Box', { var: 'linkBox', right: 16, top: HEAD + 20, width: 92 }),
  ]);

/** The first line of the paper, with the way into the chat and the rules. */
export const pageHead = (text: string) =>
  [
    smallButton({ var: 'showBtn', kind: 'secondary', label: '展示', x: 26, y: 36, width: 100 }),
    heading({ text, fontSize: 24, x: 150, width: PAPER - 300, y: 44 }),
    iconButton('rule', { var: 'ruleBtn', x: PAPER - 78, y: 32 }),
  ] as const;
