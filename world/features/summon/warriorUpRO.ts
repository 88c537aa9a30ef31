import { JADE } from '@/conf/goods';
import { DAY } from '@/utils/spans';
import { pick, random } from '../../art/draw';
import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { each } from '../../game/today';
import { needRow, rowsOf } from '../../sheets';
import { givePoints, giveQuests } from '../activity/blocks';
import { makeOlder } from '../activity/byHand';
import { awardsReached, progress } from '../quests/quests';
import { ownWarriors } from '../warrior/warriors';
import { BLUE, cardsOf, oneEach, PURPLE } from './goods';
import { eventOf, events, passOf, recordOf, type WarriorUpEvent } from './warriorUpEvents';
import { HIGH_PASS, PASS_EXPERIENCE, pass, SURE, starGifts } from './warriorUpThemes';

const OPENED = 2210;
const DRAWN = 2211;
const DAYS = 2212;
const DAY_TAKEN = 2213;
const TARGET_CHOSEN = 2219;
const HIGH_BOUGHT = 2221;
const EXPERIENCE = 2222;
const LEVELS_BOUGHT = 2223;
const LEVEL_TAKEN = 2224;
const STAR_TAKEN = 2250;
const STAR_PAID = 2251;
const LOCKED = 2252;
const STARS_CLEARED = 2253;

const [ULTIMATE, DAILY] = [12, 13];
/** Before that, nobody can buy levels. */
const LAST_DAYS = 3 * DAY;
/** Of a hundred draws. */
const CHANCE = 0.03;

/** What comes beside the featured heroes. */
const others: Goods[] = [
  ...oneEach(cardsOf(BLUE, PURPLE)),
  ...[
    { id: 34000020, num: 10 },
    { id: 34000023, num: 5 },
    { id: 32400011, num: 5 },
    { id: 32400012, num: 1 },
  ],
];

const infoOf = (player: Player, theme: number, id: number) =>
  rowsOf('warriorUpLotteryInfo').find((info) => info.id === id && info.type === theme) ??
  player.refuse('無法指定該夥伴');

function draw(player: Player, event: WarriorUpEvent, times: number) {
  const { id: type, run, stateOf, freeCd, countCd, ticket, currency } = event;
  run.need(player);
  const state = stateOf(player);
  if (times !== 1 && times !== 10) player.refuse('召喚次數不正確');
  if (!state.lotteryInfoId) player.refuse('請先選擇目標夥伴');
  if (player.counter(countCd).left < times) player.refuse('今日剩餘次數不足！');
  const free = player.counter(freeCd);
  if (times === 1 && free.left > 0) free.spend();
  else player.bag.take([{ id: ticket, num: times }]);
  player.counter(countCd).spend(times);

  const { itemId: card } = infoOf(player, type, state.lotteryInfoId);
  const luck = random(`warriorUp${type} ${player.profile.id} ${state.lotteryCount}`);
  const awardItems = Array.from({ length: times }, () => {
    state.lotteryCount++;
    state.ensureCount++;
    if (state.ensureCount < SURE && luck() >= CHANCE) return pick(luck, others);
    state.ensureCount = 0;
    return { id: card!, num: 1 };
  });
  player.bag.give([...awardItems, { id: currency, num: 2 * times }], true);
  for (let i = 0; i < times; i++) progress(player, 'warriorLottery', type);
  const { ensureCount, lotteryCount } = state;
  player.push(DRAWN, { type, ensureCount, lotteryCount, awardItems });
}

function gain(player: Player, event: WarriorUpEvent, exp: number) {
  const state = event.stateOf(player);
  state.exp = Math.max(0, Math.min((pass.levels - 1) * pass.need, state.exp + exp));
  const { passLevel, passExp } = passOf(event, player);
  player.push(EXPERIENCE, { type: event.id, passLevel, passExp });
}

/** What is bought comes with all that waits then. */
function takeAllDue(player: Player, { passTrack }: WarriorUpEvent): Goods[] {
  return passTrack.due(player).flatMap(({ id }) => passTrack.claim(player, id));
}

const [first] = events;

function starGift(player: Player, id: number) {
  const gift = starGifts.find((one) => one.id === id) ?? player.refuse('禮包不存在');
  const { starWarriorId } = eventOf(player, gift.type).stateOf(player);
  const hero = starWarriorId && needRow('item', starWarriorId).target;
  const own = ownWarriors(player).find(({ templateId }) => templateId === hero);
  const form = own?.forms[needRow('warrior', own.templateId).initForm ?? 0];
  const reached = gift.awaken ? (form?.awakenStage ?? 0) : (form?.star ?? 0);
  return { gift, isReached: !!form && reached >= gift.value };
}

/** What the last day and his star gifts still owe him. The day's quests raise the pass first. */
function takeRest(player: Player, event: WarriorUpEvent): Goods[] {
  const quests = awardsReached(player, ({ type, warriorUpId }) => type === DAILY && warriorUpId === event.id);
  const { starGifts: taken } = event.stateOf(player);
  const gifts = starGifts.filter(
    ({ id, type }) => type === event.id && !taken.includes(id) && starGift(player, id).isReached,
  );
  return [
    ...givePoints(player, PASS_EXPERIENCE, quests),
    ...gifts.flatMap(({ awards }) => awards),
    ...event.passTrack.takeDue(player),
  ];
}

giveQuests(first.run, { type: DAILY, daily: true, lapses: 3904 });
giveQuests(first.run, { type: ULTIMATE, points: PASS_EXPERIENCE });

for (const event of events) {
  event.run.on({
    login(player) {
      const state = event.stateOf(player);
      state.days++;
      player.push(DAYS, { type: event.id, totalLoginDays: state.days });
    },
    rest: (player) => takeRest(player, event),
  });
}
/** Free draws, days and levels are behind him, and his heart is set on a hero whom he has yet to find. */
function liveEvent(player: Player, { id, run, stateOf, freeCd, logInLadder, passTrack }: WarriorUpEvent) {
  if (!run.isOn(player.world)) return;
  const free = player.counter(freeCd);
  free.spend(free.left);
  for (const ladder of [logInLadder, passTrack]) for (const rung of ladder.due(player)) ladder.claim(player, rung.id);
  stateOf(player).starWarriorId ||= rowsOf('warriorUpLotteryInfo').findLast(({ type }) => type === id)?.itemId ?? 0;
}

/** The limited hero events. */
export default remote({
  activities: events.map(({ run }) => run),

  today: [
    ...events.map((event) => (player: Player) => liveEvent(player, event)),
    ...each(
      'buyGift',
      rowsOf('warriorUpGift').flatMap(({ id, consume }) => (consume ? [] : id)),
    ),
    ...each('receiveStarGift', starGifts),
  ],

  methods: {
    getLotteryInfo: takes([int, int, int], (player, id, childType, childTab) => {
      const event = eventOf(player, id);
      event.run.need(player);
      player.push(OPENED, {
        ...recordOf(event, player),
        childType: String(childType),
        childTab: String(childTab),
      });
    }),

    lottery: takes([int, count], (player, id, times) => draw(player, eventOf(player, id), times)),

    chooseLotteryInfo: takes([int, int], (player, id, infoId) => {
      const event = eventOf(player, id);
      event.run.need(player);
      infoOf(player, id, infoId);
      event.stateOf(player).lotteryInfoId = infoId;
      player.push(TARGET_CHOSEN, { type: id, lotteryInfoId: infoId });
    }),

    receiveTotalLogin: takes([int], (player, id) => {
      const { type = 0 } = needRow('warriorUpLogin', id);
      eventOf(player, type).logInLadder.claim(player, id);
      player.push(DAY_TAKEN, id);
    }),

    receivePassLevelAward: takes([int, int], (player, id, level) => {
      const event = eventOf(player, id);
      const awardList = event.passTrack.claim(player, level);
      player.push(LEVEL_TAKEN, { type: id, ...passOf(event, player), awardList });
    }),

    buyLevel: takes([int, count], (player, id, num) => {
      const event = eventOf(player, id);
      event.run.need(player);
      if (event.run.run(player.world).stopTime - player.world.clock.now() > LAST_DAYS) player.refuse('尚未開放購買');
      if (event.levelOf(player) + num > pass.levels) player.refuse('通行令已滿級');
      player.bag.take([{ id: JADE, num: num * pass.price }]);
      event.stateOf(player).exp += num * pass.need;
      const awardList = takeAllDue(player, event);
      player.push(LEVELS_BOUGHT, { type: id, ...passOf(event, player), awardList });
    }),

    exchange: takes([int, count], (player, id, num) =>
      eventOf(player, needRow('warriorUpExchange', id).type!).exchange.buy(player, id, num),
    ),
    buyGift: takes([int], (player, id) => eventOf(player, needRow('warriorUpGift', id).type!).shop.buy(player, id)),

    selectWarrior: takes([int, int], (player, id, card) => {
      const event = eventOf(player, id);
      event.run.need(player);
      if (event.stateOf(player).starWarriorId) player.refuse('夥伴已鎖定，本期不可更換');
      if (!rowsOf('warriorUpLotteryInfo').some(({ type, itemId }) => type === id && itemId === card)) {
        player.refuse('無法指定該夥伴');
      }
      event.stateOf(player).starWarriorId = card;
      player.push(LOCKED, { type: id, selectWarrior: card });
    }),

    receiveStarGift: takes([int], (player, id) => {
      const { gift, isReached } = starGift(player, id);
      const { run, stateOf } = eventOf(player, gift.type);
      run.need(player);
      if (stateOf(player).starGifts.includes(id)) player.refuse('獎勵已領取');
      if (!isReached) player.refuse('獎勵尚未達成');
      stateOf(player).starGifts.push(id);
      player.bag.give(gift.awards, true);
      player.push(STAR_TAKEN, id);
    }),
  },

  areas: (player) => ({ upData: { themes: events.map((event) => recordOf(event, player)) } }),

  valueItems: {
    [PASS_EXPERIENCE]: {
      count: (player) => first.stateOf(player).exp,
      add: (player, num) => gain(player, first, num),
    },
  },

  paidGoods: {
    ...Object.assign({}, ...events.map(({ shop }) => shop.paidGoods)),
    [HIGH_PASS]: {
      isRight: true,
      isOnOffer: (player) => first.run.isOn(player.world) && !first.passTrack.of(player).isPaid,
      sold(player) {
        first.passTrack.of(player).isPaid = true;
        const state = first.stateOf(player);
        state.exp = Math.min((pass.levels - 1) * pass.need, state.exp + pass.jump * pass.need);
        const awardList = takeAllDue(player, first);
        player.push(HIGH_BOUGHT, { type: first.id, ...passOf(first, player), awardList });
      },
    },
    ...Object.fromEntries(
      starGifts.map(({ id, shopId }) => [
        shopId,
        {
          isOnOffer: (player: Player) =>
            first.run.isOn(player.world) &&
            starGift(player, id).isReached &&
            !first.stateOf(player).paidStarGifts.includes(id),
          sold(player: Player) {
            first.stateOf(player).paidStarGifts.push(id);
            player.push(STAR_PAID, id);
          },
        },
      ]),
    ),
  },

  once: {
    /** He has taken most of what his levels have brought. */
    warriorUp(player) {
      if (first.levelOf(player) > 1) first.passTrack.of(player).taken = [1, 2, 3, 4, 5, 6, 7, 8, 9];
    },
  },

  playerOwns: Object.fromEntries(events.flatMap(({ ticket, currency }) => [ticket, currency].map((id) => [id, 200]))),

  worldSwitches: {
    限時活動最後三天(world) {
      const left = first.run.run(world).stopTime - world.clock.now();
      if (left > LAST_DAYS) makeOlder(world, first.run, left - LAST_DAYS);
    },
  },

  switches: {
    '通行令經驗增加 (n)': (player, exp) => gain(player, first, Number(exp) || pass.need),
    清空升星贈禮(player) {
      Object.assign(first.stateOf(player), { starWarriorId: 0, starGifts: [], paidStarGifts: [] });
      player.push(STARS_CLEARED, { type: first.id });
    },
  },
});
