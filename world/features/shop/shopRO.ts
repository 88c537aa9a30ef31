import { MONEY_SHOP } from '@/conf/goods';
import { count, int, optional } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { row, rowsOf } from '../../sheets';
import { progress } from '../quests/quests';
import { checkLimit, countPurchase, forgetPurchases, purchasesOf, recordOf, sendShop } from './purchases';

const BOUGHT = 1922;

/** No purchase takes more. */
const MOST = 999;

declare module '../../game/remote' {
  interface Remote {
    /** What a shop's buyer must have reached, by its kind. Kinds that nobody has put in are reached by nobody. */
    requirements?: Record<number, (player: Player, ...params: number[]) => boolean>;
  }
}

/** The shops where the player has ever bought something. */
function visitedShops(player: Player): Set<number> {
  return new Set(Object.keys(purchasesOf(player)).map((id) => row('shopItem', id)?.type ?? 0));
}

/** A shop has new goods: what the player has bought there counts no more. */
export function renewShop(player: Player, type: number) {
  if (!visitedShops(player).has(type)) return;
  for (const good of rowsOf('shopItem')) if (good.type === type) delete purchasesOf(player)[good.id!];
  sendShop(player, type);
}

export default remote({
  methods: {
    getShopInfo: takes([int, optional(int, 0)], sendShop),

    buy: takes([int, count], (player, id, num) => {
      const good = row('shopItem', id);
      if (!good?.awardItem || good.type === MONEY_SHOP) return player.refuse('商品不存在');
      const { awardItem, consumeItem, maxBuy = 0, limitReq = [] } = good;
      if (num > (maxBuy || MOST)) player.refuse('超出單次購買上限');
      checkLimit(player, good, num);
      for (const { type = 0, params = [] } of limitReq) {
        const isReached = player.world.remotes.find('requirements', type);
        if (!isReached?.(player, ...params.map(Number))) player.refuse('未滿足購買條件');
      }
      if (consumeItem) player.bag.take([{ id: consumeItem.id, num: consumeItem.num * num }]);
      player.bag.give([{ id: awardItem.id, num: awardItem.num * num }]);
      countPurchase(player, good, num);
      player.push(BOUGHT, recordOf(player, good));
      progress(player, 'shopBuy');
    }),

    enterShop: takes([int], () => {}),
  },

  /** What the player may still take shows before he opens a shop. */
  enter(player) {
    for (const type of visitedShops(player)) sendShop(player, type);
  },

  switches: {
    商店限購重置: (player) => forgetPurchases(player, rowsOf('shopItem')),
  },
});
