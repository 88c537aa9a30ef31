import { expect, it } from 'vitest';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../../test/play';
import { FestivalCmd } from '../../commands';
import { FestivalGoldenEggSelectView } from './FestivalGoldenEggSelectView';

const { eggs: record } = GameData.festivalData;

/** To the eggs, with something in them. */
async function openEggs(): Promise<Game> {
  const game = await play('player', { whole: true });
  FestivalCmd.start(501813);
  await game.tap(await game.waitFor('egg2'));
  await game.waitFor('affirmBtn');
  const [{ grid }] = game.all(FestivalGoldenEggSelectView);
  await game.tap(grid.findCell(({ key }) => key === 0)!);
  await game.tap('affirmBtn');
  await game.until(() => record.goldenEggAwardType > 0);
  await game.pass(600);
  return game;
}

it('takes no tap until three new eggs stand there', async () => {
  const game = await openEggs();
  await game.tap('egg1');
  await game.pass(600);
  await game.tap('egg2');
  await game.pass(5000);
  expect(record.goldenEggCount).toBe(1);
  await game.tap('egg2');
  await game.until(() => record.goldenEggCount === 2);
});

it('shows the award once when the page is left before the egg has broken', async () => {
  const game = await openEggs();
  await game.tap('egg1');
  await game.until(() => record.goldenEggCount === 1);
  await game.tap('backBtn');
  await game.until(() => AwardResultView.isShown(), 'no award came');
  await game.pass(2000);
  await game.tapAt(360, 100);
  await game.until(() => !AwardResultView.isShown());
  await game.pass(4000);
  expect(AwardResultView.isShown()).toBe(false);
});
