// A red dot of the main view calls for what the player can do now, and goes when he has done it.
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { YamaTierService } from '@/model/service/pve/trial/YamaTierService';
import { type Game, play } from './play';

interface Call {
  feature: number;
  /** What lights it, where the player has nothing waiting. */
  light?(game: Game): Promise<void>;
  /** The first tap is for nothing. */
  refuses?: string;
  taps: string[];
}

/** The tree's first tiers open goods of its shop. */
async function climbTree(game: Game): Promise<void> {
  GameData.setLocalTipTime('LOCAL_SHOP_TIP');
  await game.press('神樹 (通關到第幾層)', '0');
  GameData.profile.update();
  await game.settle();
  Facade.getService(YamaTierService).allAttack();
  await game.rest();
  await game.tapAt(360, 1200);
  await game.rest();
}

it.each<[string, Call]>([
  [
    'crystals of friends',
    { feature: 100202, refuses: 'fastReceiveFriendCrystal', taps: ['一鍵領取', '陌生人', '一鍵領取'] },
  ],
  ['the first look at the market', { feature: 8003, taps: [] }],
  ['new goods of its last shops', { feature: 8003, light: climbTree, taps: ['nextTabs', '神樹商店'] }],
])('goes out after %s, and stays so after a new start', async (_, { feature, light, refuses, taps }) => {
  const game = await play('player', { whole: true });
  const count = () => GameData.featureData.getFeature(feature).displayTipNum;
  await light?.(game);
  expect(count()).toBeGreaterThan(0);
  await game.tap(`feature${feature}`);
  await game.rest();
  if (refuses) {
    game.world.faults.aim('refuse', refuses);
    await game.tap(taps[0]);
    expect(count()).toBeGreaterThan(0);
  }
  await game.tapInTurn(...taps);
  expect(count()).toBe(0);
  await game.reconnect();
  expect(count()).toBe(0);
});
