import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';
import { rowsOf } from '../../sheets';
import { activity, Ladder } from './blocks';

const PAID = 31201;
const TAKEN = 31202;
const DAILY_TAKEN = 31203;

const recharge = activity(3024);
const sumOf = recharge.area('limitRechargeSum', () => ({ money: 0, dailyTime: 0 }));

const prizes = new Ladder(recharge, 'limitTotalRecharge', {
  rungs: () =>
    rowsOf('limitTotalRecharge').map(({ id, needMoney: need = 0, awardItems: awards = [] }) => ({ id, need, awards })),
  measure: (player) => sumOf(player).money,
});

export default remote({
  activities: [recharge],
  methods: {
    receiveLimitTotalRechargeAward: takes([int], (player, id) => {
      prizes.claim(player, id);
      player.push(TAKEN, id);
    }),

    receiveLimitTotalRechargeDaily(player) {
      const { clock } = player.world;
      const sum = sumOf(player);
      recharge.need(player);
      if (!player.profile.firstRechargeTimes[1]) player.refuse('尚未達到領取條件');
      if (clock.isToday(sum.dailyTime)) player.refuse('今日獎勵已領取');
      sum.dailyTime = clock.now();
      const { awardItems = [] } = rowsOf('limitTotalRechargeConfig')[0];
      player.bag.give(awardItems, true);
      player.push(DAILY_TAKEN, awardItems);
    },
  },

  areas(player) {
    const { money, dailyTime } = sumOf(player);
    return {
      giftData: {
        limitTotalRechargeMoney: money,
        limitTotalRechargeReceiveds: prizes.of(player).taken,
        limitTotalRechargeDailyTime: dailyTime,
      },
    };
  },

  deeds: {
    paid(player, money) {
      if (!recharge.isOn(player.world)) return;
      const sum = sumOf(player);
      sum.money += money;
      player.push(PAID, sum.money);
    },
  },
});
