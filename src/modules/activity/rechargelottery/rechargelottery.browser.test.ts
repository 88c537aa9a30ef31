import { expect, it } from 'vitest';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { RechargeLotteryView } from './RechargeLotteryView';

const data = GameData.rechargeLotteryData;

async function openRing(): Promise<Game> {
  const game = await play('player', { whole: true });
  await game.tap(await game.waitFor('feature5016'));
  await game.waitFor('drawBtn');
  return game;
}

const stampedOn = (view: RechargeLotteryView) =>
  Array.from({ length: 10 }, (_, i) => (view.prizeAt(i)?.prized ? i : [])).flat();

async function closeAwards(game: Game) {
  await game.until(() => AwardResultView.isShown(), 'no awards came');
  await game.pass(2000);
  await game.tapAt(360, 100);
  // After both grand prizes a new board is on its way, and nothing can be drawn until it has come.
  await game.until(() => !AwardResultView.isShown() && !data.locked);
}

it('stamps what was drawn, and begins anew after both grand prizes', async () => {
  const game = await openRing();
  const [view] = game.all(RechargeLotteryView);
  const stamped = () => stampedOn(view);
  expect(stamped()).toEqual([2]);
  await game.press('下次抽中大獎');
  await game.tap('drawBtn');
  await game.pass(1000);
  expect([view.move, data.lotteryCount]).toEqual([true, 3]);
  await game.until(() => stamped().length === 2, 'no stamp fell');
  expect([view.move, AwardResultView.isShown()]).toEqual([true, false]);
  await closeAwards(game);
  expect([stamped().length, data.lotteryCount, data.locked]).toEqual([2, 2, false]);

  await game.press('下次抽中大獎');
  await game.tap('drawBtn');
  await game.until(() => AwardResultView.isShown(), 'no awards came');
  expect([stamped(), data.locked]).toEqual([[0, 2, 5], true]);
  await closeAwards(game);
  await game.pass(1500);
  expect([stamped(), data.locked, view.prizeAt(0)?.templateId]).toEqual([[], false, 201]);
});

it('stamps a prize also when the answer to its draw was lost', async () => {
  const game = await openRing();
  const [view] = game.all(RechargeLotteryView);
  game.world.faults.aim('loseAnswer', 'lottery');
  await game.tap('drawBtn');
  await game.pass(16_000);
  expect([stampedOn(view).length, data.lotteryCount]).toEqual([2, 2]);
});

it('leads to the recharge without a draw, and shows the awards once when it is left in mid-spin', async () => {
  const game = await openRing();
  for (let i = 0; i < 2; i++) {
    await game.tap('drawBtn');
    await closeAwards(game);
  }
  await game.tap('drawBtn');
  await game.pass(1000);
  await game.tap('backBtn');
  await closeAwards(game);
  await game.pass(6000);
  expect([AwardResultView.isShown(), data.lotteryCount]).toEqual([false, 0]);
  await game.tap(await game.waitFor('feature5016'));
  await game.tap(await game.waitFor('drawBtn'));
  await game.rest();
  expect(game.shows('feature910101')).toBe(true);
});
