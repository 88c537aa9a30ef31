/*
 * Lets a player smash golden eggs with hammers, through five stages. He first picks a kind of
 * award, then each smash draws from its range and raises a count that runs on through all stages.
 * When the count reaches the limit of the stage, the next opening is free, gives a special award
 * and leads to the next stage, where he must pick again. Special awards that were earned but not
 * opened are handed over as the rest.
 */
import { chance } from '@/engine/time/sources';
import type { GoldenEggState } from '@/model/service/activity/festival/FestivalEggService';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { activity, giveQuests } from '../activity/blocks';
import { copper, flowers, goods, HAMMER, jade, SILK_KNOT } from './goods';
import { packShop } from './packShop';

const [PACKS, PACK_SOLD, STATE, CHOSEN, SMASHED] = [65409, 65413, 65701, 65702, 65703] as const;
const QUESTS = 28;
/**
 * The valid egg numbers, and also how many awards are drawn each time: one for the player and two
 * to show what the others held.
 */
const EGGS = [1, 2, 3];
/** Every so many smashes the award is doubled. */
const CRITICAL = { every: 4, rate: 2 };

const eggs = activity(6014);

const packs = packShop(
  'goldenEggPacks',
  eggs,
  [
    { id: 1, desc: '每日一錘', awards: [goods(HAMMER, 1), copper(3000)], limit: 1, per: 'day' },
    { id: 2, desc: '小金錘匣', awards: [goods(HAMMER, 5)], costs: [jade(100)], limit: 5, per: 'day' },
    { id: 3, desc: '結緣禮包', awards: [goods(HAMMER, 4), goods(SILK_KNOT, 20)], costs: [flowers(60)], limit: 3 },
    { id: 4, desc: '千錘禮包', awards: [goods(HAMMER, 20), jade(200)], shopItem: 9391, limit: 2 },
  ],
  [PACKS, PACK_SOLD],
);

const special: Goods[][] = [
  [jade(100), flowers(60), goods(SILK_KNOT, 60), goods(34000021, 5)],
  [jade(160), flowers(80), goods(SILK_KNOT, 80), goods(32000003, 5), copper(50_000)],
  [jade(240), flowers(120), goods(SILK_KNOT, 120), goods(32400012, 3), goods(34000022, 5), goods(32000003, 8)],
  [jade(360), flowers(160), goods(SILK_KNOT, 160), goods(32400012, 5), goods(34000022, 8)],
  [
    ...[jade(600), flowers(300), goods(SILK_KNOT, 300), goods(32400012, 8)],
    ...[goods(30800001, 1), goods(30800011, 1), copper(200_000)],
  ],
];
/**
 * The limits are totals over the whole run and not per stage: after 3 smashes for the first stage,
 * the second needs 3 more to reach 6. The second row is the price in hammers of one smash. Both
 * are read by stage minus one, as is the list of special awards.
 */
const [LIMITS, HAMMERS] = [
  [3, 6, 10, 15, 20],
  [1, 1, 2, 2, 3],
];

/** The first stage offers all of them, the later ones fewer, with more in each egg. */
const kinds: [itemId: number, min: number, max: number][] = [
  [10100001, 10, 30],
  [10100011, 2000, 6000],
  [36200001, 5, 15],
  [SILK_KNOT, 6, 18],
  [32000002, 1, 3],
  [34000020, 1, 4],
  [32400011, 1, 2],
];
/**
 * Ids join stage and place: the third kind of stage 2 is 23. Amounts grow with the hammers, so the
 * silk knots of stage 5 range from 18 to 54 instead of 6 to 18.
 */
const types = LIMITS.flatMap((_, i) =>
  kinds.slice(0, i ? 6 : 7).map(([itemId, min, max], j) => ({
    id: (i + 1) * 10 + j + 1,
    stage: i + 1,
    itemId,
    minNum: min * HAMMERS[i],
    maxNum: max * HAMMERS[i],
  })),
);

/**
 * Type 0 means that nothing is chosen, as no kind has that id.
 */
const stateOf = eggs.area('goldenEggs', () => ({ count: 0, stage: 1, type: 0, opened: [] as number[] }));

/**
 * The stages are worked out anew from the opened list each time; a nextId of 0 marks the last one.
 */
function recordOf(player: Player): GoldenEggState {
  const { count, stage, type, opened } = stateOf(player);
  const stages = LIMITS.map((specialLimit, i) => ({
    id: i + 1,
    eggStage: i + 1,
    specialLimit,
    specialOpen: opened.includes(i + 1),
    nextId: i + 1 < LIMITS.length ? i + 2 : 0,
    consumeNum: HAMMERS[i],
    showAwards: special[i],
  }));
  return { goldenEggAwardType: type, goldenEggCount: count, goldenEggStage: stage, stages, eggs: types };
}

function show(player: Player) {
  const nothing = { goldenEggAwardType: 0, goldenEggCount: 0, goldenEggStage: 0, stages: [], eggs: [] };
  player.push(STATE, eggs.isOn(player.world) ? recordOf(player) : nothing);
}

/**
 * The list must not be empty, or there is nothing to pick.
 */
const anyOf = <T>(list: readonly T[]): T => list[Math.floor(chance() * list.length)];

function isSpecialFree(player: Player): boolean {
  const { stage, count, opened } = stateOf(player);
  // The second condition matters at the last stage, which stays current after its special award
  // has been opened.
  return count >= LIMITS[stage - 1] && !opened.includes(stage);
}

/** It costs nothing. The next stage begins. Gives what is in each egg; the first one is his. */
function takeSpecial(player: Player): Goods[] {
  const state = stateOf(player);
  // Drawn before the stage moves on, and separately for each egg, so the same award can come up
  // more than once.
  const awards = EGGS.map(() => anyOf(special[state.stage - 1]));
  state.opened.push(state.stage);
  // The choice is cleared because each kind belongs to one stage. After stage 5 the stage stays at
  // 5, and only the opened list shows that it is done.
  Object.assign(state, { type: 0, stage: Math.min(LIMITS.length, state.stage + 1) });
  return awards;
}

function openSpecial(player: Player, index: number) {
  // The first draw goes to the egg that was hit, whichever it was; the index is only sent back.
  const [targetAward, ...otherAwards] = takeSpecial(player);
  player.bag.give([targetAward], true);
  player.push(SMASHED, { index, targetAward, otherAwards, rateCount: 1, special: true });
}

function smash(player: Player, index: number) {
  const state = stateOf(player);
  // Refused before any hammer is taken if nothing has been chosen for this stage.
  const type = types.find(({ id }) => id === state.type) ?? player.refuse('請選擇獎勵類型');
  const { itemId, minNum, maxNum } = type;
  player.bag.take([goods(HAMMER, HAMMERS[state.stage - 1])]);
  // The added one makes the upper bound reachable: 12 to 36 allows 25 different amounts.
  const [targetAward, ...otherAwards] = EGGS.map(() =>
    goods(itemId, minNum + Math.floor(chance() * (maxNum - minNum + 1))),
  );
  state.count++;
  // Uses the count after this smash, so the 4th, 8th and 12th are doubled.
  const rateCount = state.count % CRITICAL.every ? 1 : CRITICAL.rate;
  player.bag.give([goods(itemId, targetAward.num * rateCount)], true);
  // The award is sent undoubled, with the rate beside it, while the bag got the full amount.
  player.push(SMASHED, { index, targetAward, otherAwards, rateCount, special: false });
}

giveQuests(eggs, { type: QUESTS, daily: true, lapses: 6911 });
eggs.on({
  rest(player) {
    const awards: Goods[] = [];
    // Each round opens a stage, so the loop ends. With a count of 10 and nothing opened it gives
    // stages 1, 2 and 3 and stops at 4, which needs 15.
    while (isSpecialFree(player)) awards.push(takeSpecial(player)[0]);
    return awards;
  },
});

/** The golden eggs. Its codes begin at 65701. */
export default remote({
  activities: [eggs],
  paidGoods: packs.pile.paidGoods,
  playerOwns: { [HAMMER]: 30 },

  today: [['buyGoldenEggGift', 1]],

  methods: {
    getGoldenEggGift: packs.show,
    buyGoldenEggGift: packs.buy,
    getGoldenEggData: show,

    selectGoldenEggAwardType: takes([int], (player, id) => {
      eggs.need(player);
      const state = stateOf(player);
      if (!types.some((type) => type.id === id && type.stage === state.stage)) player.refuse('獎勵類型不存在');
      // At the limit the free opening comes first, and it would clear the choice anyway.
      if (state.count >= LIMITS[state.stage - 1]) player.refuse('請先砸開彩蛋');
      state.type = id;
      player.push(CHOSEN, id);
    }),

    smashGoldenEgg: takes([int], (player, index) => {
      eggs.need(player);
      const { stage, opened } = stateOf(player);
      if (!EGGS.includes(index)) player.refuse('金蛋不存在');
      // Opening a stage moves on to the next, so this holds only once the last one is done.
      if (opened.includes(stage)) player.refuse('金蛋已全部砸完');
      if (isSpecialFree(player)) openSpecial(player, index);
      else smash(player, index);
    }),
  },

  switches: {
    '多砸幾次金蛋 (次數)': (player, value) => {
      eggs.need(player);
      // Adds to the count alone, without hammers or awards; anything that is no positive number
      // adds 1.
      stateOf(player).count += Math.max(1, Math.floor(Number(value)) || 1);
      show(player);
    },
  },
});
