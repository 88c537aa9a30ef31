import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { MergeLotteryService } from '@/model/service/activity/merge/MergeLotteryService';
import type { Game } from '../../../../test/play';
import { showSample } from '../../../../test/sample';
import { MergeActivityCmd } from '../commands';

/** Most tabs stand beyond the end of the row. */
const openTab = (id: number) => MergeActivityCmd.start(GameData.featureData.getFeature(id));
const record = () => GameData.profile.activityData;
const closeAwards = async (game: Game) => {
  await game.rest();
  await game.tapAt(360, 60);
  await game.rest();
};

it('pays the stages and the award of the day, and each day of logging in', async () => {
  const game = await showSample({ from: 'scene', taps: ['feature5024'] });
  await game.tap('btnReceive');
  await closeAwards(game);
  expect([record().mergeRecharge.mergeRechareReceived, game.text]).toEqual([
    [201, 202],
    expect.stringContaining('累計儲值990NT$'),
  ]);
  await game.tap('dailyBox');
  await closeAwards(game);
  expect(game.text).toContain('今日已領');

  openTab(502405);
  await game.rest();
  await game.press('買下商品', '8701');
  await closeAwards(game);
  expect(game.text).toContain('已購買');
  await game.press('結束活動', '7004');
  expect([game.shows('feature502405'), game.text]).toEqual([false, expect.stringContaining('活動已經結束！')]);
});

it('draws a lantern at a time, also after a refusal', async () => {
  const game = await showSample({
    switches: [['活躍增加 (n)', '100']],
    open: () => openTab(502407),
  });
  game.world.faults.aim('refuse', 'mergeLottery');
  await game.tap('lotteryBtn');
  await game.rest();
  await game.tap('lotteryBtn');
  await game.tap('lotteryBtn');
  await game.pass(100);
  expect(record().mergeLottery.mergeLotteryAward.length).toBe(1);
  // Whoever leaves the page during the effect sees what he has won.
  await game.tap('feature502406');
  await closeAwards(game);
  expect(game.text).toContain('免費領取');
  await game.tap('feature502407');
  // Asked for before the page was opened anew.
  Facade.getService(MergeLotteryService).mergeLottery();
  await game.pass(100);
  await game.tap('lotteryBtn');
  expect(record().mergeLottery.mergeLotteryAward.length).toBe(2);
});

it('begins anew with the next batch of packs', async () => {
  const game = await showSample({ open: () => openTab(502406) });
  await game.tap('免費領取');
  await closeAwards(game);
  expect(game.text).toContain('已購買');
  await game.tap('leftBtn');
  expect(game.text).toContain('490NT$');
  await game.press('合服禮包換下一批', '');
  await game.rest();
  expect([game.text, game.shows('leftBtn')]).toEqual([expect.stringContaining('1200%+'), false]);
});
