/*
 * Adds up the amounts of equal ids into new entries, ordered by first appearance.
 */
import type { Goods } from './sheet';

/** One entry for each kind. */
export function sumGoods(goods: readonly Goods[]): Goods[] {
  const total = new Map<number, number>();
  for (const { id, num } of goods) total.set(id, (total.get(id) ?? 0) + num);
  return [...total].map(([id, num]) => ({ id, num }));
}
