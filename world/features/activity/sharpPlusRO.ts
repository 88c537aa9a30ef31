import { flag, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { type Errand, each } from '../../game/today';
import { needRow } from '../../sheets';
import { DEFENDER } from '../fight/battle/Battle';
import { playFight } from '../fight/battle/simulateFight';
import { currentFight, enemiesOf, openFight } from '../fight/fights';
import {
  addPoints,
  addToTotal,
  bossOf,
  damageRank,
  event,
  recordOf,
  shareLadder,
  singleLadder,
  stateOf,
  todayOf,
  totalLadder,
} from './sharpPlus';
import {
  BOSS_LIFE,
  bossAwards,
  bosses,
  exchanges,
  IRON,
  OIL,
  SAND,
  SCORE,
  seals,
  singleAwards,
  themes,
  totalAwards,
} from './sharpPlusThemes';

const TOTAL_TAKEN = 21301;
const SINGLE_TAKEN = 21302;
const ALL = 21303;
const SEALED = 21305;
const HURT_TAKEN = 21306;
const BOSS = 21307;
const HURT = 21308;
const SHARE_TAKEN = 21309;
const BOX_TAKEN = 21310;
const SHARED = 21311;
const OVER = 21313;
const EXCHANGED = 21401;
const SILENCED = 21403;
const PAID = 21404;

const FIGHT = 25;
const [JADE, DAILY_POINTS] = [10100001, 10100032];

function hurt(player: Player, damage: number) {
  const ranking = damageRank(player.world);
  ranking.set(player, Math.max(damage, ranking.score(player)));
  player.push(HURT, ranking.score(player));
}

/** The price with jade in place of what he lacks. */
function madeUp(player: Player, costs: Goods[]): Goods[] {
  let jade = 0;
  const own = costs.map(({ id, num }) => {
    const held = Math.min(num, player.bag.count(id));
    jade += (num - held) * (needRow('item', id).price?.num ?? 0);
    return { id, num: held };
  });
  return [...own, { id: JADE, num: jade }].filter(({ num }) => num > 0);
}

event.on({
  start(world) {
    for (const player of world.online) player.push(ALL, recordOf(player));
  },
  stop(world) {
    for (const player of world.online) player.push(OVER, null);
  },
  paid(player, money) {
    const goods = [{ id: OIL, num: Math.max(1, Math.floor(money / 10)) }];
    player.bag.give(goods);
    player.push(PAID, goods);
  },
});

/** The event in which a whole server collects points: a seal, a boss, quests, an exchange and shares. */
export default remote({
  activities: [event],

  today: [
    ...each('receiveTotalAward', totalAwards),
    ...each('receiveSingleAward', singleAwards),
    ...seals.map((): Errand => ['strengthenSeal']),
    (player) => hurt(player, 120_000),
    ...each('receiveBossAward', bossAwards),
    ['share'],
    ['receiveShareAward', 2],
    ['receiveShareBox'],
  ],

  methods: {
    receiveTotalAward: takes([int], (player, id) => {
      totalLadder.claim(player, id);
      player.push(TOTAL_TAKEN, id);
    }),
    receiveSingleAward: takes([int], (player, id) => {
      singleLadder.claim(player, id);
      player.push(SINGLE_TAKEN, id);
    }),

    strengthenSeal(player) {
      event.need(player);
      const today = todayOf(player);
      const seal = seals.find(({ id }) => id === today.seals + 1) ?? player.refuse('本日加固已達上限');
      if (player.bag.count(DAILY_POINTS) < seal.consume) player.refuse('每日活躍點不足');
      today.seals++;
      player.bag.give([{ id: SCORE, num: seal.score }], true);
      player.push(SEALED, { count: today.seals, score: seal.score });
    },

    attackBoss(player) {
      event.need(player);
      openFight(player, FIGHT, bossOf(player.world).id);
    },
    receiveBossAward: takes([int], (player, id) => {
      event.need(player);
      const award = bossAwards.find((one) => one.id === id && one.boss === bossOf(player.world).id);
      const { hurtTaken } = todayOf(player);
      if (!award) return player.refuse('獎勵不存在');
      if (hurtTaken.includes(id)) player.refuse('獎勵已領取');
      if (damageRank(player.world).score(player) < award.hurt) player.refuse('獎勵尚未達成');
      hurtTaken.push(id);
      player.bag.give(award.awards, true);
      player.push(HURT_TAKEN, id);
    }),

    exchangeAward: takes([int, flag], (player, id, haveRes) => {
      event.need(player);
      const { exchanged } = stateOf(player);
      const exchange = exchanges.find((one) => one.id === id) ?? player.refuse('商品不存在');
      const count = (exchanged[id] ?? 0) + 1;
      if (count > exchange.limitNum) player.refuse('兌換次數不足');
      player.bag.take(haveRes ? exchange.consumeList : madeUp(player, exchange.consumeList));
      exchanged[id] = count;
      player.bag.give([exchange.award], true);
      player.push(EXCHANGED, { templateId: id, count });
    }),
    exchangeCheckBox: takes([int], (player, id) => {
      event.need(player);
      if (!exchanges.some((one) => one.id === id)) player.refuse('商品不存在');
      const state = stateOf(player);
      const remind = state.silenced.includes(id);
      state.silenced = remind ? state.silenced.filter((one) => one !== id) : [...state.silenced, id];
      player.push(SILENCED, { templateId: id, remind });
    }),

    share(player) {
      event.need(player);
      const state = stateOf(player);
      const { clock } = player.world;
      // Only the first of a day counts.
      if (clock.dayStart(state.lastShareTime) !== clock.dayStart()) {
        Object.assign(state, { shares: state.shares + 1, lastShareTime: clock.now(), boxWaits: true });
      }
      const { shares: shareCount, lastShareTime, boxWaits: canShareReceived } = state;
      player.push(SHARED, { shareCount, lastShareTime, canShareReceived });
    },
    receiveShareBox(player) {
      event.need(player);
      const state = stateOf(player);
      if (!state.boxWaits) player.refuse('獎勵尚未達成');
      state.boxWaits = false;
      player.bag.give(themes[0].shareAwards, true);
      player.push(BOX_TAKEN, null);
    },
    receiveShareAward: takes([int], (player, id) => {
      shareLadder.claim(player, id);
      player.push(SHARE_TAKEN, id);
    }),
  },

  start: (world) => world.everyDay(0, () => void damageRank(world)),

  enter(player) {
    if (event.isOn(player.world)) player.push(ALL, recordOf(player));
  },

  daily(player) {
    if (!event.isOn(player.world)) return;
    stateOf(player).boxWaits = false;
    player.push(BOSS, { bossId: bossOf(player.world).id });
  },

  valueItems: { [SCORE]: { count: (player) => stateOf(player).score, add: addPoints } },

  fights: {
    [FIGHT]: {
      enemies: (_player, pointId) =>
        enemiesOf(FIGHT, needRow('pvePoint', pointId).warriors).map((boss) =>
          bosses.some(({ id }) => id === pointId) ? { ...boss, fc: 200_000, hp: BOSS_LIFE, maxHp: BOSS_LIFE } : boss,
        ),
      result(player, { defender }) {
        const fight = currentFight(player);
        if (!fight || defender?.playerId !== bossOf(player.world).id) return {};
        const [boss] = playFight(fight, true).of(DEFENDER);
        const defendLoss = BOSS_LIFE - (boss?.hp ?? 0);
        hurt(player, defendLoss);
        return { defendLoss };
      },
    },
  },

  playerOwns: { [IRON]: 30, [SAND]: 8, [OIL]: 4 },

  once: {
    /** He has been there for two days. */
    sharpPlus(player) {
      if (!player.practised) return;
      totalLadder.of(player).taken = [1];
      singleLadder.of(player).taken = [101];
      shareLadder.of(player).taken = [1];
    },
  },

  switches: {
    鋒芒活躍點數: (player, value) => player.bag.give([{ id: DAILY_POINTS, num: Number(value) || 50 }], true),
    '鋒芒他人積分 (千)': (player, value) => addToTotal(player, (Number(value) || 20) * 1000),
    '鋒芒首領傷害 (萬)': (player, value) => hurt(player, (Number(value) || 10) * 10_000),
  },
});
