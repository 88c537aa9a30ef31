import type { List } from '@/engine';

const GAP = 8;
/** One more row is worth that they stand closer; further apart they would fall to pieces. */
const [LEAST, MOST] = [4, 24];

/** From now on the list ends between two rows, on any stage: what it has to spare lies between those that are seen. */
export function keepWholeRows(list: List): void {
  list.on('arrange', list, () => {
    const { length, spaceY, cellHeight, contentHeight, height } = list;
    const row = cellHeight - spaceY;
    const margins = contentHeight - (length * cellHeight - spaceY);
    const seen = Math.floor((height - margins + LEAST) / (row + LEAST));
    const fitting = Math.floor((height - margins - seen * row) / (seen - 1));
    const space = length > seen && seen > 1 && fitting <= MOST ? fitting : GAP;
    if (space !== spaceY) list.spaceY = space;
  });
}
