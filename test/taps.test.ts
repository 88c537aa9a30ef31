import { beforeEach, expect, it, vi } from 'vitest';
import { clock, LastTap, phoneTime, pointer, SEEN_AFTER, setSources } from '@/engine';
import { holdAnswers } from './holdAnswers';
import { type Game, middleOf } from './play';
import { enrich } from './rough/goods';
import { findSamples, openSample, prepareSample } from './sample';

const TAPS = 20;

beforeEach(() => {
  for (const kind of ['info', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
});

/** A finger over a button of a sample, for a player with plenty of all. `calls` counts what it asks for. */
async function reachFor(name: string, button: string, method: string | RegExp) {
  const [sample] = await findSamples([name]);
  const game = await prepareSample(sample!);
  const start = phoneTime() - clock.now;
  setSources({ now: () => start + clock.now });
  await game.world.step(() => enrich(game.player));
  await openSample(game, sample!);
  const finger = { game, calls: 0, ...middleOf(game.find(button)) };
  game.world.watchers.add((call) => {
    if (call.method!.match(method)) finger.calls++;
    return undefined;
  });
  LastTap.seenAfter = SEEN_AFTER;
  return finger;
}

async function tapOn({ game, x, y }: { game: Game; x: number; y: number }, gap: number): Promise<void> {
  for (let i = 0; i < TAPS; i++) {
    pointer.down(x, y);
    await game.pass(60);
    pointer.up(x, y);
    await game.pass(gap - 60);
  }
}

/**
 * How often twenty taps in one place are heard, through all that comes up there: as a finger drums, and at least as it taps steadily.
 * Some close what the one before has brought, or fall into its show.
 */
it.each<[string, string, string, number, number]>([
  ['arena/ladder', '掃蕩', 'fastAttack', 1, 10],
  ['bag/card', 'useBtn', 'useWarriorCard', 1, 7],
  ['beastRaid/exchange', '3', 'monsterExchange', 1, 10],
  ['boxturntable/lucky', 'tenBtn', 'openFixedBox', 1, 3],
  ['circle/giftQuestion', 'yesBtn', 'buyCircleGift', 1, 4],
  ['clanWelfare/dealt', '洗牌', 'lotteryShuffle', 1, 2],
  ['clanWelfare/pile', '洗牌', 'lotteryShuffle', 1, 2],
  ['explore/ten', 'exploreBtn', 'equipExplore', 1, 4],
  ['festivalDumpling/dumplings', 'startBtn', 'makeDumpling', 1, 3],
  ['festivalEgg/chosen', 'egg1', 'smashGoldenEgg', 1, 3],
  ['festivalMerchant/wares', '江南燈花', 'exchangeMerchant', 1, 10],
  ['goldenhouse/chosen', 'oneBtn', 'lottery', 1, 3],
  ['gu/starPage', 'starBtn', 'upgradeStar', 1, 2],
  ['gu/washPage', 'washBtn', 'wash', 1, 10],
  ['luckywheel/chosen', 'btnOnce', 'turnLuckyWheelOnce', 1, 3],
  ['merge/lottery', 'lotteryBtn', 'mergeLottery', 1, 5],
  ['movie/offer', 'yesBtn', 'receiveMovieGift', 1, 5],
  ['rechargelottery/ring', 'drawBtn', 'lottery', 1, 3],
  ['roster/missing', 'warrior215', 'useWarriorCard', 1, 6],
  ['sharpplus/exchange', '兌換', 'exchangeAward', 1, 10],
  ['stamina/ways', 'useBtn', 'useItem', 1, 10],
  ['summon/first', 'oneBtn', 'lottery', 1, 1],
  ['summonResult/one', 'lotteryBtn', 'lottery', 1, 8],
  // Small steps for goods: up to the highest level, with a moment for each refinement, and all.
  ['equip/levels', '升1級', 'upgradeWarriorLevel', 8, 8],
  ['foster/refining', 'refineBtn', 'foster', 7, 13],
  ['piece/strengthen', '強化', 'strengthen', TAPS, TAPS],
])('hears over %s %s: %s %i to %i times', async (name, button, method, drumming, steady) => {
  for (const gap of [250, 450, 550, 700]) {
    const finger = await reachFor(name, button, method);
    await tapOn(finger, gap);
    if (gap < 500) expect([gap, finger.calls]).toEqual([gap, drumming]);
    else expect(finger.calls, `one each ${gap} ms`).toBeGreaterThanOrEqual(steady);
  }
});

it.each<[string, string, string | RegExp]>([
  ['battle/opponents', 'refreshBtn', 'refreshChallengeList'],
  ['elf/ring', '激 活', /wake/i],
  ['feast/ways', 'buyBtn', 'buyStrength'],
  ['furniture/upgrade', '升級', 'upgradeFurniture'],
  ['hunter/info', '啟動', 'activeHunterBow'],
  ['innDraw/paid', 'drawBtn', 'innDraw'],
  ['titles/parts', '啟動', 'activeWarriorTitle'],
])('pays once with a double tap whose answer comes while the finger is down, over %s', async (...place) => {
  const finger = await reachFor(...place);
  const { game, x, y } = finger;
  const answer = holdAnswers();
  pointer.down(x, y);
  clock.step(50);
  pointer.up(x, y);
  await game.settle();
  pointer.down(x, y);
  clock.step(30);
  answer();
  clock.step(30);
  pointer.up(x, y);
  await game.pass(500);
  expect(finger.calls).toBe(1);
});
