import type { List } from '@/engine';

/** As wide as the bars above; more cells scroll sideways. */
const WIDEST = 684;
/** Cells may come so close before they scroll. */
const CLOSEST = 12;

/** Makes a row as wide as its cells need, as long as there is room. False when it has to scroll. */
export function fitRow(list: List, count: number, cellWidth: number, gap: number): boolean {
  const fitting = count > 1 ? Math.floor((WIDEST - count * cellWidth) / (count - 1)) : gap;
  list.spaceX = Math.max(CLOSEST, Math.min(gap, fitting));
  const needed = Math.max(0, count * (cellWidth + list.spaceX) - list.spaceX);
  list.width = Math.min(WIDEST, needed);
  return needed <= WIDEST;
}
