import { measureTextWidth, Rect } from '@/engine';
import { TextCmd } from '@/engine/display/DrawCmd';
import { TextBlock } from '@/engine/text/TextBlock';
import { textOf } from '../play';
import { areaOf, beyondStage, type Mark, overlap, type Placed, pathOf, seenPart } from './marks';

/** What a slip leaves in a text: a missing value, a pattern that nobody has filled, a tag that nobody has read. */
const BROKEN_TEXT = /undefined|NaN|\bnull\b|\[object|Infinity|\{\d+\}|<#+\w*>|#n(?!\w)|<\/?(font|rt|br|img)\b/;

/** Letters stand so far above their baseline and reach so far below it, as shares of their size. */
const [ABOVE, BELOW] = [0.8, 0.05];
/** Boxes of letters have some air in them. In units of the stage. */
const SLACK = 4;

interface Line {
  text: string;
  mark: Mark;
  /** Its place in the order of drawing. */
  order: number;
  box: Rect;
}

export const brokenTexts = (sprites: Placed[]): string[] =>
  sprites.flatMap(({ node }) => {
    const text = textOf(node);
    return BROKEN_TEXT.test(text) ? `"${text.slice(0, 80)}" in ${pathOf(node)}` : [];
  });

export const textsOffStage = (marks: Mark[]): string[] =>
  linesOf(marks)
    .filter(({ box }) => beyondStage(box) > SLACK)
    .map(describe);

/** A text under a ground, a popup or its veil is covered, and lies under no other text. */
export function textsOverTexts(marks: Mark[]): string[] {
  const lines = linesOf(marks);
  const isCovered = (lower: Line, upper: Line, place: Rect) =>
    marks.slice(lower.order + 1, upper.order).some((mark) => {
      if (mark.cmd instanceof TextCmd) return false;
      return areaOf(overlap(seenPart(mark, mark.cmd.getBounds(new Rect())), place)) > areaOf(place) / 2;
    });
  return lines.flatMap((lower, i) =>
    lines.slice(i + 1).flatMap((upper) => {
      const both = overlap(lower.box, upper.box);
      if (Math.min(both.width, both.height) <= SLACK) return [];
      // The same words once more in the same place are a shadow or a glow.
      if (lower.text === upper.text && areaOf(both) > Math.min(areaOf(lower.box), areaOf(upper.box)) * 0.7) return [];
      return isCovered(lower, upper, both) ? [] : `${describe(upper)} over ${describe(lower)}`;
    }),
  );
}

/** What shows of each line. Those that have scrolled out of their list are none. */
function linesOf(marks: Mark[]): Line[] {
  return marks.flatMap((mark, order) => {
    const { cmd } = mark;
    if (mark.isInScene || !(cmd instanceof TextCmd && cmd.text instanceof TextBlock)) return [];
    const { size, font, bold } = cmd.text.style;
    const widthOf = (text: string) => measureTextWidth(text, size, font, bold);
    return cmd.text.lines.flatMap(({ text, x, y }) => {
      const left = cmd.x + x + widthOf(text) - widthOf(text.trimStart());
      const ink = new Rect(left, cmd.y + y - size * ABOVE, widthOf(text.trim()), size * (ABOVE + BELOW));
      const box = seenPart(mark, ink);
      return areaOf(box) ? { text, mark, order, box } : [];
    });
  });
}

const describe = ({ text, mark }: Line) => `"${text}" (${pathOf(mark.node)})`;
