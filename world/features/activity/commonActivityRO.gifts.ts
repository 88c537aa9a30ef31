import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { row } from '../../sheets';
import { awardsOf, checkLimit, countPurchase, sendShop } from '../shop/purchases';

const FREE_PACK_TAKEN = 46401;

/** Packs that are bought directly, the discount and the deals of the day, gifts for videos, and the funds. Its codes begin at 46401. */
export default remote({
  methods: {
    /** A pack among those for money that is free. */
    noMoneyDirectBuyGift: takes([int], (player, id) => {
      const good = row('shopItem', id);
      const { isOnOffer } = player.world.remotes.find('paidGoods', id) ?? {};
      if (!good?.limitBuy || good.payItem || good.consumeItem) return player.refuse('商品不存在');
      if (isOnOffer?.(player) === false) player.refuse('禮包已購買或已過期');
      checkLimit(player, good, 1);
      player.bag.give(awardsOf(good, 1), true);
      countPurchase(player, good, 1);
      sendShop(player, good.type!, good.subType);
      player.push(FREE_PACK_TAKEN, id);
    }),
  },
});
