import type { TakeoutsRecord } from '@/model/meta/inn/InnData';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Found, Goods, RowOf } from '../../game/sheet';
import { played } from '../../game/today';
import { needRow, row, rowsOf } from '../../sheets';
import { activity } from '../activity/blocks';
import { openFight } from '../fight/fights';
import { progress, questsOf, take, takeAway } from '../quests/quests';

const QUEST_CHANGED = 3601;
const LIST = 4351;
const QUICK_AWARD = 4354;
const SCORE = 4355;
const STAGES_RECEIVED = 4356;
const TIP = 4357;

const FEATURE = 100213;
const DELIVERY = 17;
const FIGHT = 32;
const ORDERS_LEFT = 2120;
const [QUICK_TIME, LONGEST_TIME] = [2806, 2807];

const EVERY = 5 * 60_000;
const MOST = 5;
/** So many are there without a wait. */
const AT_ONCE = 3;
const SCORES = { quick: 20, slow: 10 };

/** In the last stage the kitchen is closed, and only what is on its way still counts. */
const [NEW_ORDERS, OPEN] = [1, 2];

export type TakeoutRow = RowOf<'innTakeout'> & {
  /** The customer wants to be beaten first. */
  fights?: boolean;
  /** What he gives of his own accord. */
  tip?: Goods[];
};

const shop = activity(1004);

const takeoutsOf = shop.area('takeouts', () => ({
  orders: [] as TakeoutsRecord['orders'],
  nextTime: 0,
  score: 0,
  received: [] as number[],
  /** The customer who was beaten last, for the order under way. */
  beaten: 0,
}));

function record(player: Player): TakeoutsRecord {
  const { beaten, ...takeouts } = takeoutsOf(player);
  return structuredClone(takeouts);
}

const questsIdOf = (templateId: number) => needRow('innTakeout', templateId).questsId!;
const deliveryOf = (player: Player, templateId: number) => questsOf(player).held[questsIdOf(templateId)];

/** Whether the order was accepted longer ago than a constant says. */
function isPast(player: Player, questsId: number, constant: number): boolean {
  const { acceptTime = 0 } = questsOf(player).held[questsId];
  return player.world.clock.now() - acceptTime >= Number(needRow('constant', constant).value);
}

function drop(player: Player, templateId: number) {
  const state = takeoutsOf(player);
  state.orders = state.orders.filter((order) => order.templateId !== templateId);
  takeAway(player, questsIdOf(templateId));
}

/** Late orders go, and the next one comes when it is due. */
function renew(player: Player) {
  const state = takeoutsOf(player);
  const now = player.world.clock.now();
  for (const { templateId } of state.orders) {
    if (deliveryOf(player, templateId) && isPast(player, questsIdOf(templateId), LONGEST_TIME))
      drop(player, templateId);
  }
  if (!player.hasFeature(FEATURE) || shop.run(player.world).stage !== NEW_ORDERS) return;
  while (state.orders.length < MOST && player.counter(ORDERS_LEFT).left && state.nextTime <= now) {
    const free = rowsOf('innTakeout').filter(({ id }) => !state.orders.some(({ templateId }) => templateId === id));
    player.counter(ORDERS_LEFT).spend();
    state.orders.push({ templateId: ArrayUtil.getRandom(free)!.id! });
    state.nextTime = state.orders.length < AT_ONCE ? 0 : now + EVERY;
  }
}

function pushList(player: Player) {
  renew(player);
  player.push(LIST, record(player));
}

function need(player: Player, templateId: number) {
  if (!takeoutsOf(player).orders.some((order) => order.templateId === templateId)) player.refuse('訂單不存在');
}

const isDue = (player: Player, { id, score = 0 }: Found<'innTakeoutStageAward'>) => {
  const state = takeoutsOf(player);
  return score <= state.score && !state.received.includes(id);
};

/** What a stage brings. It counts as taken. */
function takeStage(player: Player, { id, awardList = [] }: Found<'innTakeoutStageAward'>): Goods[] {
  takeoutsOf(player).received.push(id);
  return awardList;
}

shop.on({
  rest: (player) =>
    rowsOf('innTakeoutStageAward').flatMap((stage) => (isDue(player, stage) ? takeStage(player, stage) : [])),
  leave(player) {
    for (const { templateId } of takeoutsOf(player).orders) drop(player, templateId);
    player.push(LIST, record(player));
  },
});

function addScore(player: Player, score: number) {
  takeoutsOf(player).score += score;
  player.push(SCORE, takeoutsOf(player).score);
}

/** The meal has arrived. */
function deliver(player: Player, questsId: number) {
  const { id, extraAwards = [], tip = [] } = rowsOf<TakeoutRow>('innTakeout').find((one) => one.questsId === questsId)!;
  const isQuick = !isPast(player, questsId, QUICK_TIME);
  drop(player, id!);
  addScore(player, isQuick ? SCORES.quick : SCORES.slow);
  if (isQuick) {
    player.bag.give(extraAwards, true);
    player.push(QUICK_AWARD, extraAwards);
  }
  if (tip.length) {
    player.bag.give(tip, true);
    player.push(TIP, { pointId: Number(needRow('quests', questsId).needParams![0]), awards: tip });
  }
  progress(player, 'takeoutDone');
  pushList(player);
}

export default remote({
  activities: [shop],

  today: [played(ORDERS_LEFT)],

  methods: {
    /** An order that has run out takes its quest along, as 3604 says. */
    getTakeoutList: takes([], pushList),

    acceptTakeout: takes([int], (player, templateId) => {
      shop.need(player, NEW_ORDERS, OPEN);
      need(player, templateId);
      if (takeoutsOf(player).orders.some((order) => deliveryOf(player, order.templateId))) {
        player.refuse('先送完手上的這一份');
      }
      takeoutsOf(player).beaten = 0;
      take(player, questsIdOf(templateId));
      pushList(player);
    }),

    giveUpTakeout: takes([int], (player, templateId) => {
      need(player, templateId);
      drop(player, templateId);
      pushList(player);
    }),

    initInnTakeoutFight: takes([int], (player, point) => openFight(player, FIGHT, point)),

    receiveTakeoutStage: takes([int], (player, id) => {
      shop.need(player);
      const stage = row('innTakeoutStageAward', id) ?? player.refuse('獎勵不存在');
      if (!isDue(player, stage)) player.refuse('獎勵尚未達成');
      player.bag.give(takeStage(player, stage), true);
      player.push(STAGES_RECEIVED, [id]);
    }),
  },

  arrive: renew,
  areas: (player) => ({ innData: { takeouts: record(player) } }),

  fights: {
    [FIGHT]: {
      beaten(player, point) {
        takeoutsOf(player).beaten = point;
        progress(player, 'npcAttack', point);
      },
    },
  },

  questsReady: {
    [DELIVERY](player, questsId) {
      const { fights } = rowsOf<TakeoutRow>('innTakeout').find((one) => one.questsId === questsId)!;
      if (isPast(player, questsId, LONGEST_TIME)) player.refuse('訂單已經超時');
      return !fights || needRow('quests', questsId).needParams!.includes(takeoutsOf(player).beaten);
    },
  },
  questsHanded: { [DELIVERY]: deliver },

  switches: {
    外送補滿訂單: (player) => {
      player.counter(ORDERS_LEFT).reset();
      for (let i = 0; i < MOST; i++) {
        takeoutsOf(player).nextTime = 0;
        renew(player);
      }
      pushList(player);
    },
    '外送點餐 (單號)': (player, id) => {
      const state = takeoutsOf(player);
      const templateId = needRow('innTakeout', Number(id) || 1).id!;
      if (!state.orders.some((order) => order.templateId === templateId)) {
        state.orders = [{ templateId }, ...state.orders].slice(0, MOST);
      }
      pushList(player);
    },
    '外送已送 (分鐘)': (player, minutes) => {
      for (const { templateId } of takeoutsOf(player).orders) {
        const quest = deliveryOf(player, templateId);
        if (!quest) continue;
        quest.acceptTime = player.world.clock.now() - (Number(minutes) || 21) * 60_000;
        player.push(QUEST_CHANGED, { ...quest });
      }
    },
    '外送積分 (分)': (player, score) => addScore(player, Number(score) || 40),
  },
});
