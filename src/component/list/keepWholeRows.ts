import type { List } from '@/engine';

/** From now on the list ends with a whole row, on any stage, and leaves free what is left above its `bottom`. */
export function keepWholeRows(list: List): void {
  const foot = list.bottom;
  list.on('arrange', list, () => {
    const { length, cellHeight, contentHeight, height, bottom } = list;
    const room = height + bottom - foot - (contentHeight - length * cellHeight);
    const end = length * cellHeight > room ? foot + (room % cellHeight) : foot;
    if (end !== bottom) list.bottom = end;
  });
}
