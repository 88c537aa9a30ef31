/*
 * Lets a player pick three different digits a day and pays by how many match the drawn ones in the
 * same place. The digits are computed from the midnight of the day, so the display, the result and
 * the mail of a past day all reach the same numbers without storing them. Picks are kept for today
 * and the day before, as the last draw may still belong to yesterday. Collecting sets a time that
 * closes every draw before it.
 */
import { FestivalLuckyAward } from '@/model/meta/festival/FestivalLuckyAward';
import { DAY, HOUR } from '@/utils/spans';
import { random } from '../../art/draw';
import { int, listOf } from '../../game/args';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { activity } from '../activity/blocks';
import { lastDraw, sendLast } from './dayDraw';
import { copper, flowers, goods, jade, SILK_KNOT } from './goods';

const [STATE, PICKED, DIGITS, TIERS, RESULT, TAKEN, WINNERS] = [
  65901, 65902, 65903, 65904, 65905, 65906, 65907,
] as const;
const { CHOOSE_END_TIME, AWARD_TIME, NUM_TIMES, PAGE } = FestivalLuckyAward;
const FORTUNE_TIME = 22 * HOUR;

const lucky = activity(6005);

/**
 * selectNum is the number of right digits that leads to this tier, and total is how many winners
 * its list shows.
 */
const tier = (id: number, name: string, selectNum: number, total: number, ...awardList: Goods[]) => ({
  id,
  name,
  selectNum,
  total,
  awardList,
});
/**
 * There must be one tier for each count from 0 to 3, because resultOf uses the one it finds
 * without a check.
 */
const tiers = [
  tier(1, '一等獎', 3, 0, jade(1000), flowers(200)),
  tier(2, '二等獎', 2, 41, jade(200), flowers(60)),
  tier(3, '三等獎', 1, 133, flowers(30), copper(10_000)),
  tier(4, '好運獎', 0, 0, copper(5000), goods(SILK_KNOT, 5)),
];

const stateOf = lucky.area('festivalLucky', () => ({
  /** By the midnight before. */
  picks: {} as Record<number, number[]>,
  pickTime: 0,
  takenTime: 0,
}));

/** They follow from the day, so nothing has to run when they are drawn. */
function digitsOf(midnight: number): number[] {
  // Each digit is removed once drawn, so none comes twice. With random values of 0.35 and 0.35 the
  // first takes place 3 of ten, the digit 3, and the second place 3 of the nine left, the digit 4.
  const r = random(`lucky ${midnight}`);
  const digits = Array.from({ length: 10 }, (_, i) => i);
  return NUM_TIMES.map(() => digits.splice(Math.floor(r() * digits.length), 1)[0]);
}

const timeOfDay = ({ clock }: World) => clock.now() - clock.dayStart();
/**
 * Digits appear one by one as their times pass: after two of them the first two digits are shown.
 * This relies on NUM_TIMES being in ascending order.
 */
const drawn = (world: World) =>
  digitsOf(world.clock.dayStart()).slice(0, NUM_TIMES.filter((time) => time <= timeOfDay(world)).length);

function show(player: Player) {
  const { picks, pickTime, takenTime } = stateOf(player);
  const today = player.world.clock.dayStart();
  player.push(STATE, {
    lotteryNums: drawn(player.world),
    selectNums: picks[today] ?? [],
    lastSelectNums: picks[today - DAY] ?? [],
    selectTime: pickTime,
    lastReceiveTime: takenTime,
    awardList: lucky.isOn(player.world) ? tiers : [],
  });
}

/** Null when that day has brought him nothing, or he has taken it. */
function resultOf(player: Player, day: number) {
  const { picks, takenTime } = stateOf(player);
  const selectNums = picks[day];
  // The time of taking is compared with the moment of the draw, so taking one result leaves the
  // next day's open.
  if (!selectNums || takenTime > day + AWARD_TIME) return null;
  const lotteryNums = digitsOf(day);
  // Each counts in its own place.
  const right = selectNums.filter((num, i) => num === lotteryNums[i]).length;
  // If 4, 7, 1 are drawn and he chose 4, 1, 7, only the first is in its place, so he gets the tier
  // for one right digit.
  const { name, awardList } = tiers.find(({ selectNum }) => selectNum === right)!;
  return { lotteryNums, selectNums, name, awardList };
}

function lastResult(player: Player) {
  lucky.need(player);
  return resultOf(player, lastDraw(player.world, AWARD_TIME)) ?? player.refuse('沒有可領取的獎勵');
}

lucky.on({
  leave: (player, ended) =>
    sendLast(player, ended, {
      name: '幸運數字',
      time: AWARD_TIME,
      awardsOf: (one, day) => resultOf(one, day)?.awardList ?? [],
    }),
});

/** The lucky number. Its codes begin at 65901. */
export default remote({
  activities: [lucky],

  methods: {
    getFestivalLuckyData: show,

    festivalLuckySelectNum: takes([listOf(int)], (player, nums) => {
      lucky.need(player);
      const state = stateOf(player);
      const { clock } = player.world;
      const areDigits = nums.every((num) => num >= 0 && num <= 9);
      // The digits are drawn without repeats, so a choice with repeats is refused, as is one with
      // a wrong length or range.
      if (nums.length !== 3 || new Set(nums).size !== 3 || !areDigits) player.refuse('請選擇三個號碼！');
      if (timeOfDay(player.world) > CHOOSE_END_TIME) player.refuse('輸入數字已截止');
      // Picking again on the same day replaces the earlier choice. Older days are dropped, but
      // yesterday's stays, since show sends it and its result may still be uncollected.
      state.picks = { [clock.dayStart() - DAY]: state.picks[clock.dayStart() - DAY] ?? [], [clock.dayStart()]: nums };
      // An empty list would count as having played in resultOf and win the tier for no right
      // digits, so the placeholder has to go.
      if (!state.picks[clock.dayStart() - DAY].length) delete state.picks[clock.dayStart() - DAY];
      state.pickTime = clock.now();
      player.push(PICKED, { selectNums: nums, selectTime: state.pickTime });
    }),

    getFestivalLuckyLotteryNum: (player) => player.push(DIGITS, drawn(player.world)),
    getFestivalLuckyAwardList: (player) => player.push(TIERS, lucky.isOn(player.world) ? tiers : []),
    getFestivalLuckyResult: (player) => player.push(RESULT, lastResult(player)),

    receiveFestivalLucky(player) {
      // The result is read before takenTime changes, because afterwards resultOf gives null.
      const { awardList } = lastResult(player);
      stateOf(player).takenTime = player.world.clock.now();
      player.bag.give(awardList);
      player.push(TAKEN, stateOf(player).takenTime);
    },

    getFestivalLuckyAwardProfile: takes([int, int], (player, rightNum, page) => {
      // An unknown number of right digits gives a total of 0 and an empty list.
      const { total = 0 } = tiers.find(({ selectNum }) => selectNum === rightNum) ?? {};
      const names = Array.from({ length: total }, (_, i) => residents[(i * 7) % residents.length].name);
      // Pages count from 1: if PAGE were 10, page 2 would hold entries 10 to 19. A page past the
      // end is empty.
      player.push(WINNERS, { rightNum, page, total, profileList: names.slice((page - 1) * PAGE, page * PAGE) });
    }),
  },

  switches: {
    '幸運數字猜中幾個 (0–3)': (player, value) => {
      lucky.need(player);
      const state = stateOf(player);
      const { clock } = player.world;
      const digits = digitsOf(clock.dayStart());
      const wrong = Array.from({ length: 10 }, (_, i) => i).filter((num) => !digits.includes(num));
      const right = Math.min(3, Math.max(0, Math.floor(Number(value)) || 0));
      // The first places get the drawn digits and the others digits that weren't drawn. With 4, 7,
      // 1 drawn and one right, wrong begins 0, 2, 3, so the picks become 4, 2, 3.
      state.picks = { ...state.picks, [clock.dayStart()]: digits.map((num, i) => (i < right ? num : wrong[i])) };
      state.pickTime = clock.now();
      show(player);
    },
  },

  worldSwitches: {
    到下個抽獎時刻(world) {
      const times = [CHOOSE_END_TIME, ...NUM_TIMES, FORTUNE_TIME];
      const now = timeOfDay(world);
      // The times must ascend for find to give the nearest. After the last of them the first one
      // of tomorrow is used.
      const next = times.find((time) => time > now) ?? times[0] + DAY;
      // The extra second puts the clock past the moment, since some checks compare with > and
      // would not yet hold at the exact time.
      world.advance(next - now + 1000);
    },
  },
});
