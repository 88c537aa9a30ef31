import type { List } from '@/engine';

/** As wide as the bars above; more cells scroll sideways. */
const WIDEST = 684;
/** Cells may come so close before they scroll. */
const CLOSEST = 12;

/** Makes a row as wide as its cells need, as long as there is room. */
export function fitRow(list: List, count: number, cellWidth: number, gap: number): void {
  const fitting = count > 1 ? Math.floor((WIDEST - count * cellWidth) / (count - 1)) : gap;
  list.spaceX = Math.max(CLOSEST, Math.min(gap, fitting));
  list.width = Math.min(WIDEST, Math.max(0, count * (cellWidth + list.spaceX) - list.spaceX));
}
