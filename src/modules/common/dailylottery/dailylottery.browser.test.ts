import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DailyLotteryService } from '@/model/service/activity/welfare/DailyLotteryService';
import { DAY } from '@/utils/spans';
import { type Game, play } from '../../../../test/play';
import { DailyLotteryView } from './DailyLotteryView';

const isFree = (game: Game) => !(game.find('lotteryBtn') as unknown as { disabled: boolean }).disabled;

async function openRing(): Promise<Game> {
  const game = await play('player', { whole: true });
  await game.tap(await game.waitFor('feature30002'));
  await game.waitFor('lotteryBtn');
  return game;
}

async function closeAwards(game: Game) {
  await game.until(() => AwardResultView.isShown(), 'no prize came');
  await game.pass(1500);
  await game.tapAt(360, 60);
  await game.until(() => !AwardResultView.isShown());
}

it('frees its button after a refusal, and keeps the old board until the prize has been shown', async () => {
  const game = await openRing();
  game.world.faults.aim('refuse', 'dailyLottery');
  await game.tap('lotteryBtn');
  await game.until(() => isFree(game));
  await game.tap('lotteryBtn');
  await game.pass(600);
  const [view] = game.all(DailyLotteryView);
  const board = view.awardList;
  expect([view.move, isFree(game), GameData.profile.activityData.dailyLottery.dailyLotteryCount]).toEqual([
    true,
    false,
    1,
  ]);
  await game.world.advance(DAY);
  expect(view.awardList).toBe(board);
  await closeAwards(game);
  expect([view.move, isFree(game), view.awardList === board]).toEqual([false, true, false]);
  // Asked for before the ring was opened anew.
  Facade.getService(DailyLotteryService).dailyLottery();
  await game.pass(600);
  expect([view.move, isFree(game)]).toEqual([true, false]);
});

it('shows the prize once to who leaves in mid-spin', async () => {
  const game = await openRing();
  await game.tap('lotteryBtn');
  await game.pass(1000);
  await game.tap('backBtn');
  await closeAwards(game);
  await game.pass(6000);
  expect(AwardResultView.isShown()).toBe(false);
});
