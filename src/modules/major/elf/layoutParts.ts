import { iconButton, ink, node, onDark, panel, type Tree, title } from '@/component/layout';

/** What the title bar and the bar at the foot leave to a page. */
export const [HEAD, FOOT] = [84, 120];
const GROWTH_PANEL = 580;

export const filling = { left: 0, right: 0, top: 0, bottom: 0 };
/** Letters on a picture. */
export const rimmed = { color: onDark.text, stroke: 4, strokeColor: ink[900] };

/** The paper at the foot of a page, 692 wide. */
export const paperBox = <const Children extends readonly Tree[]>(height: number, children: Children) =>
  node('Box', { x: 14, width: 692, bottom: FOOT, height }, [panel({ x: 0, y: 0, width: 692, height }), ...children]);

/** The paper of the tabs that raise one spirit: its facts, and below them the list of all. */
export const growthPaper = <const Children extends readonly Tree[]>(children: Children) =>
  paperBox(GROWTH_PANEL, [...children, node('Box', { var: 'listBox', left: 22, right: 22, top: 268, bottom: 22 })]);

/** The room above that paper. */
export const aboveGrowthPaper = { left: 0, right: 0, top: HEAD, bottom: FOOT + GROWTH_PANEL };

export const ruleButton = () => iconButton('rule', { var: 'ruleBtn', right: 25, top: HEAD + 16 });

/** The question mark behind a number, which a press explains. */
export const tipButton = <const Var extends string>(name: Var, x: number, y: number) =>
  iconButton('rule', { var: name, x, y, width: 40, height: 40 });

/** A round button on a picture, at the right edge, with its name across its foot. */
export const roundButton = <const Var extends string>(name: Var, skin: string, text: string, top: number) =>
  node('Button', { var: name, skin, right: 14, top, width: 76, height: 76 }, [
    title({ text, fontSize: 21, ...rimmed, centerX: 0, y: 56, height: 28 }),
  ]);
