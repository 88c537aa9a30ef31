import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { each } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import type { PaidGood } from './payments';

const VIP_AWARDS = 1040;
const VIP_GIFT_BOUGHT = 1046;

const VIP_EXPERIENCE = 10100031;

function giveVipGift(player: Player, id: number) {
  const { commonData } = player.profile;
  commonData.vipLevelGiftList = [...(commonData.vipLevelGiftList ?? []), id];
  player.push(VIP_GIFT_BOUGHT, id);
}

const paidGift = (id: number, needLevel: number): PaidGood => ({
  isOnOffer: ({ profile }) => profile.vip >= needLevel && !profile.commonData.vipLevelGiftList?.includes(id),
  sold: (player) => giveVipGift(player, id),
});

/** What VIP levels bring. */
export default remote({
  today: [...each('receiveActiveGift', rowsOf('vip')), ...each('buyVipGift', rowsOf('vipGift'))],

  methods: {
    /** What a VIP level brings, once. */
    receiveActiveGift: takes([int], (player, level) => {
      const { commonData, vip } = player.profile;
      const received: number[] = commonData.vipActiveList ?? [];
      if (level > vip || level < 0) player.refuse('貴賓等級不足');
      if (received.includes(level)) player.refuse('獎勵已領取');
      commonData.vipActiveList = [...received, level];
      player.bag.give(needRow('vip', level).awardList ?? []);
      player.push(VIP_AWARDS, commonData.vipActiveList);
    }),

    buyVipGift: takes([int], (player, id) => {
      const { commonData, vip } = player.profile;
      const gift = row('vipGift', id) ?? player.refuse('禮包不存在');
      const { needLevel = 0, consumeItem, shopId, awards = [] } = gift;
      const bought: number[] = commonData.vipLevelGiftList ?? [];
      if (shopId) player.refuse('此禮包需要儲值購買');
      if (needLevel > vip) player.refuse('貴賓等級不足');
      if (bought.includes(id)) player.refuse('禮包已購買');
      if (consumeItem) player.bag.take([consumeItem]);
      giveVipGift(player, id);
      player.bag.give(awards, true);
    }),
  },

  paidGoods: Object.fromEntries(
    rowsOf('vipGift').flatMap(({ id = 0, shopId, needLevel = 0 }) =>
      shopId ? [[shopId, paidGift(id, needLevel)]] : [],
    ),
  ),

  /** No more than his level has taken. */
  playerOwns: { [VIP_EXPERIENCE]: 0 },
  once: {
    vipExperience({ bag, profile }) {
      const { exp } = needRow('vip', profile.vip);
      if (exp) bag.give([{ id: VIP_EXPERIENCE, num: exp }], true);
    },
  },
});
