/*
 * Runs two games of chance whose state lies in the player's activityData: a lottery with a
 * guaranteed grand prize, and a cat that takes jade and returns more. The lottery's counts last
 * for a period of several days and also open progress awards, while the cat's steps and the
 * payments that unlock them last for one day. Arriving and the daily turn renew both records, so
 * the methods can rely on counts that belong to the present period or day. Draws are paid from a
 * counter, the cat's steps with jade.
 */
import { JADE } from '@/conf/goods';
import { chance } from '@/engine/time/sources';
import { DAY } from '@/utils/spans';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Found } from '../../game/sheet';
import { needRow, row, rowsOf } from '../../sheets';
import { sendRest } from '../mail/letters';

const DRAWN = 46601;
const PROGRESS_TAKEN = 46602;
const CAT_STEPS = 46603;
const CAT_DAY = 46604;
const CAT_PAID_BACK = 46605;
const CAT_RECHARGE = 46606;

const LOTTERY = 30002;
const DRAWS = 2124;
const PERIOD = 4502;
/** After so many usual prizes the next is the grand one. */
const PATIENCE = 6;
const GRAND = 1;

/** The fortune cat's draws of a day. */
const catSteps = [
  { id: 1, recharge: 0, consume: 100, minAward: 110, maxAward: 150 },
  { id: 2, recharge: 0, consume: 300, minAward: 330, maxAward: 480 },
  { id: 3, recharge: 100, consume: 800, minAward: 900, maxAward: 1400 },
  { id: 4, recharge: 300, consume: 1500, minAward: 1700, maxAward: 2600 },
  { id: 5, recharge: 500, consume: 3000, minAward: 3400, maxAward: 5600 },
];

/**
 * The one test for a progress award, used both for claims and for the letter at the end of a
 * period, so that the two can't disagree.
 */
const isDue = ({ profile }: Player, { id, progress = 0 }: Found<'dailyLotteryProgressAward'>) => {
  const { dailyLotteryCount = 0, dailyLotteryReceiveds = [] } = profile.activityData;
  return progress <= dailyLotteryCount && !dailyLotteryReceiveds.includes(id);
};

/**
 * openDays is a first and a last day, and a negative last day means no end. A row without openDays
 * fails the comparison and is left out. The sorting matters because a draw looks up position pos
 * at index pos - 1, so the positions have to run from 1 without gaps.
 */
const prizesOf = ({ world: { openDay } }: Player) =>
  rowsOf('dailyLotteryAward')
    .filter(({ openDays: [first, last] = [] }) => openDay >= first && (last < 0 || openDay <= last))
    .sort((a, b) => a.pos! - b.pos!);

/** The draws are counted in periods of some days, from the day on which the lottery opens. What one still owes comes by letter. */
function renewPeriod(player: Player) {
  const { profile, world } = player;
  const { activityData: record } = profile;
  const [length, first] = [Number(needRow('constant', PERIOD).value), row('feature', LOTTERY)?.openDay ?? 1];
  // With periods of 7 days from day 3, days 3 to 9 give 1 and day 10 gives ceil(8 / 7) = 2. Days
  // before the first are counted from 1.
  const periodOf = (day: number) => Math.ceil((Math.max(1, day) - first + 1) / length);
  const last = record.dailyLotteryRefreshTime ?? 0;
  // Rounded because the span between two day starts need not be an exact multiple of DAY, for
  // instance where clocks are shifted.
  const daysAgo = Math.round((world.clock.dayStart() - world.clock.dayStart(last)) / DAY);
  // The old time is turned into a server day first: on day 10, a time from three days ago belongs
  // to day 7. A player without a stored time has nothing to settle and only gets one.
  if (last && periodOf(world.openDay - daysAgo) !== periodOf(world.openDay)) {
    // Must come before the counts are cleared, since isDue reads them.
    const due = rowsOf('dailyLotteryProgressAward').filter((one) => isDue(player, one));
    sendRest(
      player,
      '每日抽獎',
      due.flatMap(({ award }) => award ?? []),
    );
    Object.assign(record, { dailyLotteryCount: 0, dailyLotteryEnsure: 0, dailyLotteryEnsureCount: 0 });
    record.dailyLotteryReceiveds = [];
  }
  record.dailyLotteryRefreshTime = world.clock.now();
}

function renewCat({ profile: { activityData: record }, world: { clock } }: Player) {
  if (clock.isToday(record.fortuneCatRefreshTime ?? 0)) return;
  // Steps and payments start again together, and the time set here makes later calls on the same
  // day return early.
  Object.assign(record, { fortuneCatNum: 0, fortuneCatRechargeMoney: 0, fortuneCatRefreshTime: clock.now() });
}

/** The daily lottery and the fortune cat. */
export default remote({
  today: [({ profile }) => void (profile.activityData.fortuneCatNum = catSteps.length), ['dailyLottery']],

  methods: {
    dailyLottery(player) {
      const { activityData: record } = player.profile;
      player.counter(DRAWS).spend();
      const prizes = prizesOf(player);
      const { dailyLotteryCount = 0, dailyLotteryEnsure = 0, dailyLotteryEnsureCount = 0 } = record;
      // Six draws in a row without position 1 bring the count to 6, so the seventh is the grand
      // prize at the latest. Drawing it by luck sets the count back to 0 as well.
      const isSure = dailyLotteryEnsure >= PATIENCE;
      // With eight prizes, a chance of 0.5 gives 1 + floor(4) = 5. Every prize is equally likely,
      // whatever its worth.
      const pos = isSure ? GRAND : 1 + Math.floor(chance() * prizes.length);
      const award = prizes[pos - 1].award!;
      const counts = {
        dailyLotteryCount: dailyLotteryCount + 1,
        dailyLotteryEnsure: pos === GRAND ? 0 : dailyLotteryEnsure + 1,
        dailyLotteryEnsureCount: dailyLotteryEnsureCount + Number(isSure),
      };
      Object.assign(record, counts);
      player.bag.give([award], true);
      player.push(DRAWN, { pos, award, ...counts });
    },

    receiveDailyLotteryProgress: takes([int], (player, id) => {
      const { activityData: record } = player.profile;
      const { dailyLotteryReceiveds = [] } = record;
      const progress = row('dailyLotteryProgressAward', id) ?? player.refuse('獎勵不存在');
      // isDue is false for a taken award too, so this test comes first to give the fitting
      // message.
      if (dailyLotteryReceiveds.includes(id)) player.refuse('獎勵已領取');
      if (!isDue(player, progress)) player.refuse('獎勵尚未達成');
      record.dailyLotteryReceiveds = [...dailyLotteryReceiveds, id];
      player.bag.give([progress.award!], true);
      player.push(PROGRESS_TAKEN, id);
    }),

    fortuneCat(player) {
      const { activityData: record, vip } = player.profile;
      const done = record.fortuneCatNum ?? 0;
      // The number of steps done is also the index of the next one: after five, index 5 is empty
      // and the call is refused.
      const step = catSteps[done] ?? player.refuse('今日次數已用完');
      if (step.id > (row('vip', vip)?.fortuneCount ?? 0)) player.refuse('貴賓等級不足');
      if ((record.fortuneCatRechargeMoney ?? 0) < step.recharge) player.refuse('今日儲值不足');
      const { consume, minAward, maxAward } = step;
      // The + 1 makes the highest award possible. In the first step a chance of 0.5 gives 110 +
      // floor(20.5) = 130.
      const jade = minAward + Math.floor(chance() * (maxAward - minAward + 1));
      // The stake is taken before the win is given, so the win can't help to pay for it.
      player.bag.take([{ id: JADE, num: consume }]);
      player.bag.give([{ id: JADE, num: jade }], true);
      record.fortuneCatNum = done + 1;
      player.push(CAT_PAID_BACK, jade);
    },
  },

  arrive(player) {
    renewPeriod(player);
    renewCat(player);
  },

  enter: (player) => player.push(CAT_STEPS, catSteps),

  daily(player) {
    renewPeriod(player);
    renewCat(player);
    player.push(CAT_DAY, player.world.clock.now());
    player.push(CAT_STEPS, catSteps);
  },

  deeds: {
    paid(player, money) {
      // Renewed first, so that the payment is added to today's sum and not to one left from an
      // earlier day.
      renewCat(player);
      const { activityData: record } = player.profile;
      record.fortuneCatRechargeMoney += money;
      player.push(CAT_RECHARGE, record.fortuneCatRechargeMoney);
    },
  },

  switches: {
    補滿抽獎次數(player) {
      const draws = player.counter(DRAWS);
      // Adds just what is missing: with a maximum of 10, 3 left brings 7 more, and 12 left brings
      // none.
      draws.add(Math.max(0, needRow('cd', DRAWS).max! - draws.left));
    },
  },
});
