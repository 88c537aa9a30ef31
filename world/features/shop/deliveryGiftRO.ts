import { area } from '../../game/area';
import { int, listOf } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { row, rowsOf } from '../../sheets';
import type { PaidGood } from './payments';

const OFFERED = 6001;
const BOUGHT = 6002;

const LEVEL = 1;
const VIP_LEVEL = 2;

interface Offer {
  templateId: number;
  triggerTime: number;
  ejected: boolean;
  received: boolean;
}

/** Who has played for long has had the pack for his first levels. */
const offersOf = area('deliveryGifts', ({ practised }): Record<number, Offer> => {
  const past = { triggerTime: 1, ejected: true, received: true };
  return practised ? { 1: { templateId: 1, ...past } } : {};
});

/** What happens in play is the client's to tell; what the role has reached is known here. */
function isReached({ profile }: Player, id: number): boolean {
  const { triggerType, triggerValue = 0 } = row('deliveryGift', id)!;
  if (triggerType === LEVEL) return profile.level >= triggerValue;
  return triggerType !== VIP_LEVEL || profile.vip >= triggerValue;
}

function offer(player: Player, id: number) {
  const offers = offersOf(player);
  offers[id] = { templateId: id, triggerTime: player.world.clock.now(), ejected: false, received: false };
  player.push(OFFERED, offers[id]);
}

function isOnOffer(player: Player, id: number): boolean {
  const gift = offersOf(player)[id];
  return !!gift && !gift.received && gift.triggerTime + row('deliveryGift', id)!.cycle! > player.world.clock.now();
}

function sell(player: Player, id: number) {
  const offers = offersOf(player);
  offers[id] = { ...offers[id], templateId: id, received: true };
  player.push(BOUGHT, offers[id]);
}

const paidGift = (id: number): PaidGood => ({
  isOnOffer: (player) => isOnOffer(player, id),
  sold: (player) => sell(player, id),
});

export default remote({
  methods: {
    triggerGift: takes([listOf(int)], (player, ids) => {
      for (const id of ids) {
        if (row('deliveryGift', id) && !offersOf(player)[id] && isReached(player, id)) offer(player, id);
      }
    }),

    giftEject: takes([listOf(int)], (player, ids) => {
      const offers = offersOf(player);
      for (const id of ids) if (offers[id]) offers[id].ejected = true;
    }),

    buyGift: takes([int], (player, id) => {
      const { consume, awardList = [] } = row('deliveryGift', id) ?? player.refuse('禮包不存在');
      if (!consume) return player.refuse('此禮包需要儲值購買');
      if (!isOnOffer(player, id)) player.refuse('禮包已購買或已過期');
      player.bag.take([consume]);
      player.bag.give(awardList, true);
      sell(player, id);
    }),
  },

  areas: (player) => ({ deliveryGiftData: Object.values(offersOf(player)) }),

  paidGoods: Object.fromEntries(
    rowsOf('deliveryGift').flatMap(({ id = 0, shopItemId }) => (shopItemId ? [[shopItemId, paidGift(id)]] : [])),
  ),

  switches: {
    '送出限時禮包 (1到3)': (player, value) => {
      if (row('deliveryGift', Number(value))) offer(player, Number(value));
    },
  },
});
