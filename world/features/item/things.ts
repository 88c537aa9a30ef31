import { chance } from '@/engine/time/sources';
import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import type { Goods } from '../../game/sheet';
import { needRow } from '../../sheets';

export const templateOf = ({ templateId }: Item) => needRow('item', templateId);
export const constant = (id: number) => needRow('constant', id).value!;
export const oneOf = <T>(list: readonly T[]): T => list[Math.floor(chance() * list.length)];
export const times = (goods: Goods[], num: number): Goods[] => goods.map((one) => ({ id: one.id, num: one.num * num }));

export function merge(goods: Goods[]): Goods[] {
  const sums = new Map<number, number>();
  for (const { id, num } of goods) sums.set(id, (sums.get(id) ?? 0) + num);
  return [...sums].map(([id, num]) => ({ id, num }));
}

/** Takes things away for what they leave. */
export function resolve(
  player: Player,
  ids: number[],
  answer: 1412 | 1414 | 1417 | 40604,
  worth: (item: Item) => Goods,
) {
  const items = ids.map((id) => player.bag.item(id));
  if (items.some((item) => item.pos || item.lock)) player.refuse('穿戴或鎖定中的物品不能分解');
  const awards = merge(items.map(worth));
  player.bag.takeItems(items.map(({ id, num }) => ({ id, num })));
  player.bag.give(awards, true);
  player.push(answer, awards);
}
