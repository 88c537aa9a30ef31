import type { Sprite } from '@/engine';

const MARGIN = 20;
const GAP = 14;

/** Puts components in rows, one row below the other. Gives the place below the last. */
export function lay(page: Sprite, rows: Sprite[][], top = MARGIN): number {
  let y = top;
  for (const row of rows) {
    let x = MARGIN;
    let height = 0;
    for (const part of row) {
      page.addChild(part).pos(x, y);
      x += part.width + GAP;
      height = Math.max(height, part.height);
    }
    y += height + GAP;
  }
  return y;
}
