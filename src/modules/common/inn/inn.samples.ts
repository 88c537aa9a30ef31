/*
 * Describes states of the inn to be looked at, each with the steps that lead to it. inInn starts a
 * sample in the scene and enters first; the helpers then change the world's record, let business
 * run or tap. A change made directly in the record needs a reconnect before the client shows it,
 * which is why several helpers end with one.
 */
import { CounterId } from '@/conf/profile/CounterId';

import { Facade } from '@/core/mvc';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { HOUR } from '@/utils/spans';
import { doBusiness } from '../../../../test/business';
import type { Game } from '../../../../test/play';
import type { Sample, Samples } from '../../../../test/sample';
import { innOf, newPiece } from '../../../../world/features/inn/inn';
import { row } from '../../../../world/sheets';
import { InnShopGroupCmd, InnUpgradeStarCmd, InnYaoHeCmd } from '../commands';
import { InnView } from './InnView';
import { hireFive } from './info/info.samples';

/**
 * The time after which a waiting guest is expected to be angry, in milliseconds.
 */
const PATIENCE = 120_000;
const LONG_CHAT = { brokenText: 'in so long a time somebody types tags into the chat' };

/**
 * The way in goes before the sample's own steps: [mend, 1800] becomes ['feature1002', mend, 1800].
 */
const inInn = (sample: Sample): Sample => ({ ...sample, from: 'scene', taps: ['feature1002', ...(sample.taps ?? [])] });
const business = (ms: number) => (game: Game) => doBusiness(game, ms);
const lookAt = (x: number, y: number) => (game: Game) => game.all(InnView)[0].moveToCenter(x, y);

/** All tables and a staff of five, while hawking lasts. */
async function openWide(game: Game) {
  const { player, world } = game;
  world.step(() => {
    const { inn, furniture } = innOf(player);
    Object.assign(inn, { level: 9, yaoheFinishTime: world.clock.now() + HOUR });
    furniture.push(newPiece(player, 100105), newPiece(player, 100106));
    hireFive(game);
  });
  // The tables, the level and the staff were changed in the world only; the client learns of them
  // by logging in again.
  await game.reconnect();
}

/** Nobody gets up until every chair and every place in the queue is taken. */
function fillUp(game: Game) {
  const { innData } = GameData;
  return doBusiness(game, 120_000, () => {
    const seated = innData.guestList.filter(({ innGuestData }) => innGuestData.isSeated);
    // This runs within the condition, so at every check the guests who are eating get another
    // hour. Their seats stay taken while the remaining ones fill up.
    for (const { action, innGuestData } of seated) if (action === 'eat') innGuestData.checkTime += HOUR;
    // Twelve seats need all the tables, so the samples call openWide before this.
    return seated.length === 12 && innData.queueList.length === 9;
  });
}

/** Two tables and one waiter, as on the first day. */
async function beginAnew(game: Game) {
  const state = innOf(game.player);
  Object.assign(state.inn, { level: 1, grade: 0, currency: 0 });
  // Only the pieces that belong to an inn of level 1 remain.
  state.furniture = state.furniture.filter(({ templateId }) => row('furniture', templateId)?.innLevel === 1);
  state.staff[2].warriorId = 0;
  state.tips = [];
  await game.reconnect();
}

/** There is no waiter, until the first guest has had enough. */
async function keepWaiting(game: Game) {
  const { innData } = GameData;
  // The spread makes a copy, so only the message says that the places are empty; the world's
  // record keeps its staff.
  for (const place of innOf(game.player).staff.slice(1)) game.player.push(4304, { ...place, warriorId: 0 });
  await doBusiness(game, 30_000);
  // Guests come in during the first 30 seconds, then the clock jumps by 105. The second stretch of
  // business carries them past their patience and stops as soon as one is angry.
  game.world.advance(PATIENCE - 15_000);
  await doBusiness(game, 30_000, () => innData.guestList.some(({ innGuestData }) => innGuestData.isAngry));
}

/** At its leg: a tip may lie on it. */
function mend(game: Game) {
  const { x, y } = game.find('point20019200').localToGlobal(new Point(50, -10));
  return game.tapAt(x, y);
}

/** Some pieces in the skins of their third level, others in those that are sold. */
async function furnish(game: Game) {
  const SOLD: Record<number, number> = { 100102: 1001901, 100104: 1001902, 100201: 1002901 };
  for (const piece of innOf(game.player).furniture) {
    // Pieces listed in SOLD get that skin; for the others the number is derived, so 100105 becomes
    // 1001052.
    piece.skin = SOLD[piece.templateId] ?? piece.templateId * 10 + 2;
  }
  await game.reconnect();
}

/**
 * Milliseconds until the next shout. It starts at 0, so the first call shouts at once; with calls
 * 500 apart, the next shout comes four calls later.
 */
let shoutAt = 0;
function keepShouting(_game: Game, ms: number) {
  shoutAt -= ms;
  if (shoutAt > 0) return;
  shoutAt = 2000;
  Facade.notify('INN_SHOW_YAOHE_EFF', HOUR);
}

let starAt = 0;
/** The result lies over all who eat, queue and serve. It closes by itself. */
function keepRising(_game: Game, ms: number) {
  starAt -= ms;
  if (starAt > 0) return;
  // Long enough for one result to close before the next is opened, so that they don't pile up.
  starAt = 15_000;
  InnUpgradeStarCmd.start();
}

/**
 * Steps run in their order. full and newStar need openWide before fillUp, and newStar raises its
 * star only when the room is full, so that the result lies over as many figures as possible.
 */
export default {
  room: inInn({ everyday: true, taps: [business(26_000)] }),
  full: inInn({
    everyday: true,
    switches: ['客棧訪客：探險客', '客棧訪客：節慶商人'],
    taps: [openWide, fillUp, lookAt(900, 820)],
    heavy: keepShouting,
    allow: LONG_CHAT,
  }),
  furnished: inInn({ taps: [furnish, business(16_000)], allow: LONG_CHAT }),
  newStar: inInn({
    taps: [openWide, fillUp, () => InnUpgradeStarCmd.start(), 2500],
    heavy: keepRising,
    allow: LONG_CHAT,
  }),
  bare: inInn({ taps: [beginAnew, business(16_000)] }),
  angry: inInn({ taps: [keepWaiting], allow: LONG_CHAT }),
  troubles: inInn({
    switches: [
      '客棧麻煩：桌子壞了',
      '客棧麻煩：灶台走水',
      '客棧麻煩：蜘蛛網',
      '客棧麻煩：醉漢',
      '客棧打賞',
      '客棧錢箱裝滿',
    ],
    taps: [business(6000)],
  }),
  left: inInn({
    switches: ['客棧訪客：探險客', '客棧訪客：宴席主人', '客棧麻煩：可疑的箱子', '客棧麻煩：蜘蛛網'],
    taps: [business(8000), lookAt(0, 790)],
  }),
  right: inInn({ switches: ['客棧訪客：節慶商人', '客棧麻煩：小賊'], taps: [business(8000), lookAt(1440, 1000)] }),
  mended: inInn({ switches: ['客棧麻煩：桌子壞了'], taps: [mend, 1800] }),
  shouted: inInn({ taps: ['feature100209', 'yaoHeBtn', 1300] }),
  quiet: { open: InnYaoHeCmd },
  hawking: {
    // Prepares the state before the command opens: three uses are spent, and the hawking still
    // lasts 2.6 hours. quiet opens the same command without this.
    setUp: ({ player, world }) => {
      player.counter(CounterId.YAOHE).spend(3);
      player.push(4303, { yaoheFinishTime: world.clock.now() + 2.6 * HOUR });
    },
    open: InnYaoHeCmd,
  },
  offline: inInn({ switches: [['客棧離線', '5']], taps: [1500] }),
  shop: { open: (game) => game.open(InnShopGroupCmd, 0) },
  treasures: { open: (game) => game.open(InnShopGroupCmd, 602) },
} satisfies Samples;
