import { expect, it } from 'vitest';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { LuckyWheelFinalAwardView } from './LuckyWheelFinalAwardView';
import { LuckyWheelFinishView } from './LuckyWheelFinishView';
import { LuckyWheelView } from './LuckyWheelView';

const KEY = 34000008;
const [MID_SPIN, MERGE_MS] = [2000, 1100];
const { luckyWheelData: data, itemData } = GameData;
const keys = () => itemData.getItemNum(KEY);

/** From the main view to a wheel with its final prize, by taps alone. */
async function openWheel(): Promise<Game> {
  const game = await play('player', { whole: true });
  await game.tap(await game.waitFor('feature5009'));
  await game.tap(await game.waitFor('btnOnce'));
  expect([game.text, keys()]).toEqual([expect.stringContaining('尚未設定大獎'), 30]);
  await game.tap('finalAward');
  await game.waitFor('affirmBtn');
  const [{ grid }] = game.all(LuckyWheelFinalAwardView);
  await game.tap(grid.findCell(({ key }) => key === 0)!);
  await game.tap('affirmBtn');
  await game.pass(2000);
  return game;
}

const awardsCame = (game: Game) => game.until(() => AwardResultView.isShown(), 'no awards came');

async function closeAwards(game: Game) {
  await game.pass(2000);
  await game.tapAt(360, 200);
  await game.until(() => !AwardResultView.isShown());
}

it('shows nothing of a turn before the wheel stands, then its awards, and then the sector closes', async () => {
  const game = await openWheel();
  await game.press('下次用完一種獎勵');
  const [view] = game.all(LuckyWheelView);
  const used = data.luckyWheelItemList[0];
  await game.tap('btnOnce');
  await game.pass(MID_SPIN);
  await game.tap('btnFiveTimes');
  expect(game.text).toContain('輪盤轉動中...');
  expect([keys(), data.turnCount, used.hasNum, AwardResultView.isShown()]).toEqual([29, 0, 1, false]);
  await awardsCame(game);
  expect([data.turnCount, used.hasNum, view.isTurn]).toEqual([1, 0, true]);
  await closeAwards(game);
  await game.pass(MERGE_MS);
  expect([used.areaAngle, view.isTurn]).toEqual([0, false]);
});

it('shows the next round also when the answer that ended the last one was lost', async () => {
  const game = await openWheel();
  const [view] = game.all(LuckyWheelView);
  await game.press('下次轉到最終大獎');
  game.world.faults.aim('loseAnswer', 'turnLuckyWheelOnce');
  await game.tap('btnOnce');
  expect(view.finalAwardView?.dataSource).toBeTruthy();
  await game.pass(16_000);
  expect([data.selectIndex, view.finalAwardView?.dataSource]).toEqual([-1, null]);
  expect(game.text).toContain('先設定最終大獎吧');
});

it('shows the awards once when the wheel is left in mid-spin', async () => {
  const game = await openWheel();
  await game.press('下次用完一種獎勵');
  await game.tap('btnOnce');
  await game.pass(MID_SPIN);
  await game.tap('backBtn');
  await awardsCame(game);
  await closeAwards(game);
  await game.pass(5000);
  expect([AwardResultView.isShown(), game.all(LuckyWheelView).length, data.turnCount > 0]).toEqual([false, 0, true]);
});

it('ends the round with the final prize, and begins another one without it', async () => {
  const game = await openWheel();
  await game.press('下次轉到最終大獎');
  await game.tap('skipBox');
  await game.tap('btnFiveTimes');
  await game.until(() => game.all(LuckyWheelFinishView).length, 'the round never ended');
  expect([keys(), game.text]).toEqual([29, expect.stringContaining('秤星轉出了終極大獎')]);
  const [view] = game.all(LuckyWheelView);
  await game.until(() => !game.all(LuckyWheelFinishView).length);
  expect([data.selectIndex, view.isTurn, data.skipAni]).toEqual([-1, false, true]);
  await game.waitForText('先設定最終大獎吧');
});

it('shows the final prize once, also when the wheel closes behind it', async () => {
  const game = await openWheel();
  await game.press('下次轉到最終大獎');
  await game.tap('skipBox');
  await game.tap('btnOnce');
  await game.until(() => game.all(LuckyWheelFinishView).length, 'the round never ended');
  await game.press('結束活動', '3025');
  expect([game.all(LuckyWheelView).length, AwardResultView.isShown()]).toEqual([0, false]);
});
