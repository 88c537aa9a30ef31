import type { RoleTemplate } from '@/conf/look/RoleTemplate';
import { type Line2D, PointClassification } from '@/utils/Line2D';

/** What the order of drawing asks of a figure. */
export interface Standing {
  x: number;
  y: number;
  layer: number;
  group: number;
  index: number;
  readonly body: Pick<RoleTemplate, 'block' | 'getBlockLine'> | null;
}

/** Leaves room for those behind and before a block. */
const GROUP_STEP = 10_000;

/**
 * Puts figures in the order in which they are drawn. Lower on the screen is nearer; but a block, such as a slanted wall,
 * stands on a whole line, and each figure comes just before the first block that it stands behind.
 */
export function sortByDepth<T extends Standing>(figures: T[]): T[] {
  const blocks: T[] = [];
  let open: T[] = [];
  for (const figure of figures) {
    figure.group = 0;
    (figure.body?.block ? blocks : open).push(figure);
  }
  blocks.sort((a, b) => a.y - b.y || a.index - b.index);
  blocks.forEach((block, i) => {
    block.group = i * GROUP_STEP;
    const line = block.body!.getBlockLine(block.x, block.y);
    open = open.filter((figure) => {
      const isBefore = !figure.body || isUpper(figure, line);
      figure.group = block.group + (isBefore ? 1 : -1);
      return isBefore;
    });
  });
  return figures.sort((a, b) => a.layer - b.layer || a.group - b.group || a.y - b.y || a.index - b.index);
}

/** The figure stands before the block with that line. Beside the block, the nearer end decides. */
function isUpper(figure: Standing, line: Line2D): boolean {
  const [left, right] = [line.getPointA(), line.getPointB()];
  if (figure.x < left.x && figure.y > left.y) return true;
  if (figure.x > right.x && figure.y > right.y) return true;
  return line.classifyPoint(figure) === PointClassification.LEFT_SIDE;
}
