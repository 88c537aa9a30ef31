import { expect, it } from 'vitest';
import { GameData } from '@/model/meta/GameData';
import { showSample } from '../../../../test/sample';

it('sells the packs of the day, pays for points, and closes when the days are over', async () => {
  const game = await showSample({ from: 'scene', taps: ['feature17001'] });
  const { sevenDays } = GameData.profile.activityData;
  const closeAwards = async () => {
    await game.rest();
    await game.tapAt(360, 60);
    await game.rest();
  };
  await game.tap('stop30');
  await closeAwards();
  expect(sevenDays.taken).toEqual([201]);
  await game.tap('day3');
  await game.tap('特惠禮包');
  await game.tap('免費');
  await closeAwards();
  expect([sevenDays.bought, game.text]).toEqual([[2031], expect.stringContaining('售罄')]);
  await game.press('結束七日目標', '');
  await game.rest();
  expect([game.shows('giftList'), game.shows('feature17001')]).toEqual([false, false]);
});

it('leads from a quest to the partners, and on from there by the navigation bar', async () => {
  const game = await showSample({ from: 'scene', taps: ['feature17001', 'day7', '前往'] });
  await game.rest();
  expect(game.text).toContain('夥伴圖鑑');
  await game.tap('feature1001');
  await game.waitFor('moreBtn');
});
