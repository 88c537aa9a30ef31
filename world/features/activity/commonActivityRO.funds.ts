/*
 * Sells two funds, each tied to its own timed activity and shop item, and pays out one chosen
 * award for each of twelve days. Both are built by the same function, whose closure holds the ids
 * and the per-player state: whether it was bought, which days were taken with which choice, and
 * when the daily box was last opened. A sale sets the bought mark, claims then fill in the days,
 * and what is left when the activity ends goes out by letter. The remote methods only find the
 * right fund and hand over to it.
 */
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { each } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { sendLetter } from '../mail/letters';
import { countPurchase, forgetPurchases, sendShop } from '../shop/purchases';
import { activity } from './blocks';

const DAY_PAID = 46407;
const BOX_TAKEN = 46408;
const STATE = 46409;

const DAILY_BOX = 5503;
const DAYS = 12;

/** A fund is bought once, and pays on each of its days. */
function fund(activityId: number, giftType: number, shopItem: number) {
  const timed = activity(activityId);
  const giftId = rowsOf('fundGiftType').find(({ type }) => type === giftType)!.id;
  const stateOf = timed.area(`fund${giftType}`, () => ({
    isRecharge: false,
    dailyReceiveTime: 0,
    received: {} as Record<number, number>,
  }));
  const recordOf = (player: Player) => ({ giftType, giftId, ...stateOf(player) });
  // Rows are numbered by fund and day: giftId 2 and day 4 make row 204. receiveFundGift takes the
  // same number apart again, so both must keep the factor 100.
  const awardsOf = (day: number) => needRow('fundGift', giftId * 100 + day).awards!;

  timed.on({
    join(player) {
      // The purchase is noted both here and in the shop's counts. Clearing the shop's side for who
      // has not bought in this state keeps the two in step.
      if (!stateOf(player).isRecharge) forgetPurchases(player, [needRow('shopItem', shopItem)]);
      player.push(STATE, recordOf(player));
    },
    leave(player) {
      const { isRecharge, received } = stateOf(player);
      // Tests for the key and not for its value, because a taken day may hold choice 0, which
      // would look like an untaken one.
      const left = Array.from({ length: DAYS }, (_, i) => i + 1).filter((day) => !(day in received));
      if (!isRecharge || !left.length) return;
      const { name } = needRow('shopItem', shopItem);
      const content = `${name}已經結束，你還沒有領取的獎勵現隨信送上。`;
      // A letter leaves no room for a choice, so each open day brings the first of its awards.
      sendLetter(player, { title: name!, content, attachment: left.map((day) => awardsOf(day)[0]) });
    },
  });

  return {
    timed,
    giftType,
    giftId,
    shopItem,
    stateOf,
    recordOf,

    paidGood: {
      isRight: true,
      isOnOffer: (player: Player) => timed.isOn(player.world) && !stateOf(player).isRecharge,
      sold(player: Player) {
        stateOf(player).isRecharge = true;
        player.push(STATE, recordOf(player));
      },
    },

    payDay(player: Player, day: number, chooseIndex: number) {
      timed.need(player);
      const state = stateOf(player);
      const awardItem = awardsOf(day)[chooseIndex] ?? player.refuse('獎勵不存在');
      // A day may be claimed late but not early: on day 5 of the activity, days 1 to 5 are open.
      if (!state.isRecharge || day > timed.day(player.world)) player.refuse('獎勵尚未達成');
      if (day in state.received) player.refuse('獎勵已領取');
      // Noted under the day, so one choice closes that day and its other awards can't be claimed
      // any more.
      state.received[day] = chooseIndex;
      player.bag.give([awardItem], true);
      player.push(DAY_PAID, { giftId, day, chooseIndex, awardItem });
    },

    openBox(player: Player) {
      timed.need(player);
      const { clock } = player.world;
      if (clock.isToday(stateOf(player).dailyReceiveTime)) player.refuse('今日獎勵已領取');
      stateOf(player).dailyReceiveTime = clock.now();
      player.bag.give(dailyBox(), true);
      player.push(BOX_TAKEN, giftType);
    },
  };
}

function dailyBox(): Goods[] {
  // The constant is text, with # between the goods and _ between id and number: 7_20#8_1 becomes
  // 20 of good 7 and 1 of good 8.
  const pairs = String(needRow('constant', DAILY_BOX).value).split('#');
  return pairs.map((pair) => pair.split('_').map(Number)).map(([id, num]) => ({ id, num }));
}

const [growth, tower] = [fund(3022, 1, 11201), fund(3023, 2, 11202)];
const funds = [growth, tower];

export default remote({
  activities: funds.map(({ timed }) => timed),
  paidGoods: Object.fromEntries(funds.map(({ shopItem, paidGood }) => [shopItem, paidGood])),

  today: [...each('receiveDailyFundGift', [1, 2]), ['receiveFundGift', 204, 0], ['receiveFundGift', 203, 0]],

  methods: {
    /** `id`: of the fund's day. */
    receiveFundGift: takes([int, int], (player, id, choice) => {
      // 203 splits into fund 2 and day 3. The row is looked up first, so an id without a row is
      // refused here and does not reach needRow in awardsOf.
      const own = row('fundGift', id) && funds.find(({ giftId }) => giftId === Math.floor(id / 100));
      if (!own) return player.refuse('獎勵不存在');
      own.payDay(player, id % 100, choice);
    }),

    receiveDailyFundGift: takes([int], (player, type) => {
      const own = funds.find(({ giftType }) => giftType === type) ?? player.refuse('基金不存在');
      own.openBox(player);
    }),
  },

  areas: (player) => ({
    fundGiftData: {
      funds: funds.filter(({ timed }) => timed.isOn(player.world)).map(({ recordOf }) => recordOf(player)),
    },
  }),

  once: {
    funds(player) {
      if (!player.practised) return;
      // Days 1 and 2 count as taken, with choices 2 and 0. The purchase is counted as well, so
      // that the shop agrees with the fund.
      Object.assign(tower.stateOf(player), { isRecharge: true, received: { 1: 2, 2: 0 } });
      countPurchase(player, needRow('shopItem', tower.shopItem), 1);
      sendShop(player, 1);
    },
  },
});
