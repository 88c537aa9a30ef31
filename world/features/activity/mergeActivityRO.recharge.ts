import { int } from '../../game/args';
import { globalInfoOf } from '../../game/globalInfo';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { rowsOf } from '../../sheets';
import { activity, Ladder } from './blocks';
import { keepGroup } from './mergeGroups';

const PAID = 44410;
const TAKEN = 44411;
const DAILY_TAKEN = 44412;

const recharge = activity(7001);
keepGroup(recharge, 'mergeRechargeGroup');

const sumOf = recharge.area('mergeRecharge', () => ({ money: 0, dailyTime: 0 }));
const offered = ({ world }: Player) =>
  rowsOf('mergeRecharge').filter(({ group }) => group === globalInfoOf(world).mergeRechargeGroup);

const stages = new Ladder(recharge, 'mergeRechargeStages', {
  rungs: (player) =>
    offered(player).map(({ id, recharge: need = 0, awardItems: awards = [] }) => ({ id, need, awards })),
  measure: (player) => sumOf(player).money,
  lapses: 8201,
});

function show(player: Player): void {
  const { money, dailyTime } = sumOf(player);
  Object.assign(player.profile.activityData, {
    mergeRechare: money,
    mergeRechareReceived: stages.of(player).taken,
    mergeRechareDayAwardTime: dailyTime,
  });
}

recharge.on({
  leave(player) {
    Object.assign(sumOf(player), { money: 0, dailyTime: 0 });
    stages.of(player).taken = [];
  },
});

/** What is paid after a merge. The codes of all its events begin at 44410. */
export default remote({
  activities: [recharge],
  arrive: show,
  today: [['mergeRechargeReceive', 202], ['mergeRechargeDayAwardReceive']],

  methods: {
    mergeRechargeReceive: takes([int], (player, id) => {
      stages.claim(player, id);
      player.push(TAKEN, id);
    }),

    mergeRechargeDayAwardReceive(player) {
      const { clock } = player.world;
      const sum = sumOf(player);
      recharge.need(player);
      if (clock.isToday(sum.dailyTime)) player.refuse('今日獎勵已領取');
      const { dayAward } = offered(player)[0] ?? player.refuse('獎勵不存在');
      sum.dailyTime = clock.now();
      if (dayAward) player.bag.give([dayAward], true);
      player.push(DAILY_TAKEN, sum.dailyTime);
    },
  },

  deeds: {
    paid(player, money) {
      if (!recharge.isOn(player.world)) return;
      const sum = sumOf(player);
      sum.money += money;
      player.push(PAID, sum.money);
    },
  },

  once: {
    mergeRecharge(player) {
      if (!player.practised) return;
      const [first, second] = offered(player);
      if (!second) return;
      sumOf(player).money = second.recharge ?? 0;
      stages.of(player).taken = [first.id];
    },
  },
});
