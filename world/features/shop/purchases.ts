import type { ShopItemRecord } from '@/model/meta/shop/ShopItem';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import type { Goods, RowOf } from '../../game/sheet';
import { rowsOf } from '../../sheets';

const SHOP = 1921;

type Good = RowOf<'shopItem'>;

/** What the player has bought of the shops' goods, for money or otherwise. */
export const purchasesOf = area('shops', () => ({}) as Record<number, Required<ShopItemRecord>>);

export const recordOf = (player: Player, { id = 0 }: Good): Required<ShopItemRecord> =>
  purchasesOf(player)[id] ?? { templateId: id, bought: 0, refreshTime: 0 };

export const awardsOf = ({ awardItem, otherAwards = [] }: Good, count: number): Goods[] =>
  [...(awardItem ? [awardItem] : []), ...otherAwards].map(({ id, num }) => ({ id, num: num * count }));

/** How many the player has bought in the present day, week or month. */
export function boughtNow(player: Player, good: Good): number {
  const { clock } = player.world;
  const { bought, refreshTime } = recordOf(player, good);
  const starts = [0, 0, clock.dayStart(), clock.weekStart(), clock.monthStart()];
  return refreshTime >= starts[good.limitType ?? 0] ? bought : 0;
}

/** Refuses more than the good's limit leaves him. */
export function checkLimit(player: Player, good: Good, num: number) {
  if (good.limitBuy && boughtNow(player, good) + num > good.limitBuy) player.refuse('購買次數不足');
}

export function countPurchase(player: Player, good: Good, num: number) {
  const bought = boughtNow(player, good) + num;
  purchasesOf(player)[good.id!] = { templateId: good.id!, bought, refreshTime: player.world.clock.now() };
}

export function forgetPurchases(player: Player, goods: readonly Good[]) {
  const bought = goods.filter(({ id }) => purchasesOf(player)[id!]);
  for (const { id } of bought) delete purchasesOf(player)[id!];
  for (const type of new Set(bought.map((good) => good.type!))) sendShop(player, type);
}

export function sendShop(player: Player, type: number, subType = 0) {
  const goods = rowsOf('shopItem').filter((good) => good.type === type && (!subType || good.subType === subType));
  player.push(SHOP, { type, subType, itemList: goods.map((good) => recordOf(player, good)) });
}
