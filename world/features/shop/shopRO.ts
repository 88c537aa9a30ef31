import type { ShopItemRecord } from '@/model/meta/shop/ShopItem';
import { area } from '../../game/area';
import { count, int, optional } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { RowOf } from '../../game/sheet';
import { row, rowsOf } from '../../sheets';

const SHOP = 1921;
const BOUGHT = 1922;

/** Its goods are paid with money. */
const MONEY_SHOP = 1;
/** No purchase takes more. */
const MOST = 999;

type Good = RowOf<'shopItem'>;

const purchasesOf = area('shops', () => ({}) as Record<number, ShopItemRecord>);

declare module '../../game/remote' {
  interface Remote {
    /** What a shop's buyer must have reached, by its kind. Kinds that nobody has put in are reached by nobody. */
    requirements?: Record<number, (player: Player, ...params: number[]) => boolean>;
  }
}

const recordOf = (player: Player, { id = 0 }: Good): ShopItemRecord =>
  purchasesOf(player)[id] ?? { templateId: id, bought: 0, refreshTime: 0 };

/** How many the player has bought in the present day, week or month. */
function boughtNow(player: Player, good: Good): number {
  const { clock } = player.world;
  const { bought, refreshTime } = recordOf(player, good);
  const starts = [0, 0, clock.dayStart(), clock.weekStart(), clock.monthStart()];
  return refreshTime >= starts[good.limitType ?? 0] ? bought : 0;
}

function sendShop(player: Player, type: number, subType = 0) {
  const goods = rowsOf('shopItem').filter((good) => good.type === type && (!subType || good.subType === subType));
  player.push(SHOP, { type, subType, itemList: goods.map((good) => recordOf(player, good)) });
}

/** The shops where the player has ever bought something. */
function visitedShops(player: Player): Set<number> {
  return new Set(Object.keys(purchasesOf(player)).map((id) => row('shopItem', id)?.type ?? 0));
}

export default remote({
  methods: {
    getShopInfo: takes([int, optional(int, 0)], sendShop),

    buy: takes([int, count], (player, id, num) => {
      const good = row('shopItem', id);
      if (!good?.awardItem || good.type === MONEY_SHOP) return player.refuse('商品不存在');
      const { awardItem, consumeItem, limitBuy = 0, maxBuy = 0, limitReq = [] } = good;
      const bought = boughtNow(player, good) + num;
      if (num > (maxBuy || MOST)) player.refuse('超出單次購買上限');
      if (limitBuy && bought > limitBuy) player.refuse('購買次數不足');
      for (const { type = 0, params = [] } of limitReq) {
        const isReached = player.world.remotes.find('requirements', type);
        if (!isReached?.(player, ...params.map(Number))) player.refuse('未滿足購買條件');
      }
      if (consumeItem) player.bag.take([{ id: consumeItem.id, num: consumeItem.num * num }]);
      player.bag.give([{ id: awardItem.id, num: awardItem.num * num }]);
      purchasesOf(player)[id] = { templateId: id, bought, refreshTime: player.world.clock.now() };
      player.push(BOUGHT, recordOf(player, good));
    }),

    enterShop: takes([int], () => {}),
  },

  /** What the player may still take shows before he opens a shop. */
  enter(player) {
    for (const type of visitedShops(player)) sendShop(player, type);
  },

  switches: {
    商店限購重置: (player) => {
      const visited = visitedShops(player);
      for (const id in purchasesOf(player)) delete purchasesOf(player)[id];
      for (const type of visited) sendShop(player, type);
    },
  },
});
