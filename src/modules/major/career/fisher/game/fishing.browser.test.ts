/*
 * Plays fishing from the cast to the basket in a simulated game and checks what the basket holds,
 * what the view shows and what the player is told. Each test begins with a new game and ground 101
 * open, since beforeEach replaces the shared game and view. Wishes are pressed before the cast, a
 * tap on startBtn then pulls or casts again, and passing time lets the rest play out.
 */
import { beforeEach, expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { cast, fight } from '../../../../../../test/fishing';
import { type Game, play } from '../../../../../../test/play';
import { FishGameCmd } from '../../../commands';
import type { FishGameBaseView } from './FishGameBaseView';

const BASKET = 20;
const { fisherInfo } = GameData.careerData;
/**
 * Reads the basket anew at each call. In these tests it stands at 21 while nothing is landed or
 * the one fish is sold, and at 22 after a catch.
 */
const count = () => GameData.itemData.getItemPack(BASKET).itemCount;

let game: Game;
let view: FishGameBaseView;
beforeEach(async () => {
  game = await play('player');
  view = await game.open(FishGameCmd, fisherInfo.allFishGroundMap[101]);
});

/**
 * The wishes concern the next fish, so they are pressed in order before the line goes out.
 */
async function castFor(...wishes: string[]) {
  for (const wish of wishes) await game.press(wish);
  await cast(game);
}
/**
 * Matches by substring, so a method whose name merely begins with the given one would be counted
 * too.
 */
const calls = (method: string) => game.world.lines.filter((line) => line.includes(`careerRO.${method}`)).length;

it('lands a large fish that the player has fought, and begins anew', async () => {
  await castFor('下一條是大魚', '下一條引來龍魚仙境');
  await game.tap('startBtn');
  fight(game);
  await game.pass(5000);
  expect([count(), game.shows('photoImg'), view.isStartFish]).toEqual([22, true, false]);
  await game.pass(12_000);
  expect([view.wonder.visible, game.text]).toEqual([true, expect.stringContaining('龍魚仙境剩餘時間')]);
  await game.tap('startBtn');
  expect([view.isStartFish, view.closeBtn.visible]).toEqual([true, false]);
});

it('pulls once by itself when the player sleeps, and lets him go on', async () => {
  await castFor();
  // Moves only the world's clock; the pass after it gives the game time to notice. Nobody taps, so
  // the single catchFish comes from the game itself.
  game.world.advance(2000);
  await game.pass(3000);
  expect([calls('catchFish'), count(), game.text]).toEqual([1, 21, expect.stringContaining('提竿太晚，魚跑掉了！')]);
  expect([view.startBtn.visible, view.closeBtn.visible]).toEqual([true, true]);
});

// In the first row the fault is aimed before the tap, so the cast itself is refused. In the second
// the line is already out when the connection goes.
it.each([
  ['a refused cast', '', () => game.world.faults.aim('refuse', 'startFish'), () => game.tap('startBtn')],
  ['a cast that the lost line took along', '連線中斷，釣線已收回', () => castFor(), () => game.reconnect()],
])('is free again after %s', async (_, told, before, harm) => {
  await before();
  await harm();
  await game.pass(500);
  expect(game.text).toContain(told);
  expect([view.isStartFish, view.closeBtn.visible, view.angler.action]).toEqual([false, true, 'daijidonghua']);
  // The bite time is back at 0 while the ground stays chosen, which lets the next cast work
  // without opening the screen again.
  expect([fisherInfo.currentFishBiteTime, fisherInfo.currentGroundId]).toEqual([0, 101]);
  await castFor('下一條是小魚');
  await game.tap('startBtn');
  await game.pass(3000);
  expect(count()).toBe(22);
});

it('sells to a buyer who calls, and forgets him while 龍魚仙境 lasts', async () => {
  const ground = view.fishGround;
  await castFor('下一條是小魚', '下一條引來收魚人');
  await game.tap('startBtn');
  await game.pass(14_000);
  expect(ground.eventBuyFish).toBeGreaterThan(0);
  await game.tap(await game.waitFor('賣'));
  await game.pass(1000);
  expect([count(), ground.eventBuyFish]).toEqual([21, 0]);

  // A minute outlasts the 14 seconds passed below, so the same wishes as before meet a ground
  // where the event still lasts.
  ground.advancedEndTime = DateUtil.now() + 60_000;
  await castFor('下一條是小魚', '下一條引來收魚人');
  await game.tap('startBtn');
  await game.pass(14_000);
  expect([count(), ground.eventBuyFish]).toEqual([22, 0]);
});

it('tells who has pulled just when the line was lost, and keeps him at the water', async () => {
  // Replaces the game and the view that beforeEach has made, as this test needs other options.
  game = await play('player', { whole: true });
  view = await game.open(FishGameCmd, fisherInfo.allFishGroundMap[101]);
  await castFor();
  // Aimed after the cast, so that the fault strikes the pull and not the throwing of the line.
  game.world.faults.aim('cutBefore', 'catchFish');
  await game.tap('startBtn');
  await game.until(() => game.text.includes('連線中斷，釣線已收回'), 'nobody told him');
  await game.rest(2000);
  expect([view.destroyed, view.isStartFish, fisherInfo.currentGroundId]).toEqual([false, false, 101]);
});
