import { expect, it } from 'vitest';
import { AwardResultView } from '@/core/ui';
import { AncientCell } from '@/model/meta/circle/AncientData';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { AncientFinalAwardView } from './AncientFinalAwardView';

const { ancientData: data } = GameData;
/** The ground has burst, and night is falling over the prize. */
const MID_NIGHT = 1300;

/** From the main view to a floor with its prize, by taps alone. */
async function openDig(): Promise<Game> {
  const game = await play('player', { whole: true });
  await game.tap(await game.waitFor('feature5010'));
  await game.tap(await game.waitFor('selectAwardBtn'));
  await game.waitFor('affirmBtn');
  const [{ grid }] = game.all(AncientFinalAwardView);
  await game.tap(grid.findCell(({ key }) => key === 0)!);
  await game.tap('affirmBtn');
  await game.until(() => data.finalAwardId > 0);
  await game.pass(2000);
  return game;
}

/** Stones lie somewhere else each time. */
const soil = () => `cell${data.cellList.find(({ status }) => status === AncientCell.HIDDEN)?.pos}`;
const awardsCame = (game: Game) => game.until(() => AwardResultView.isShown(), 'no awards came');

async function closeAwards(game: Game) {
  await game.pass(2000);
  await game.tapAt(360, 100);
  await game.until(() => !AwardResultView.isShown());
}

it('shows the prize that a bomb has laid bare before the way down can be taken', async () => {
  const game = await openDig();
  await game.press('下一鎬炸出大獎');
  await game.tap(soil());
  await game.pass(MID_NIGHT);
  const passage = game.find(`cell${data.nextPos}`);
  await game.tap(passage);
  await awardsCame(game);
  expect(data.floor).toBe(1);
  await closeAwards(game);
  await game.tap('awardBg');
  expect(game.text).toContain('進入下一層可選');
  await game.tap(passage);
  await game.until(() => data.floor === 2);
  await game.pass(2000);
  expect([game.text, game.find('selectBox').visible]).toEqual([expect.stringContaining('第2層'), true]);
});

it('shows the prize once when the dig is left before it does so', async () => {
  const game = await openDig();
  await game.press('下一鎬挖到大獎');
  await game.tap(soil());
  await game.pass(400);
  await game.tap('backBtn');
  await awardsCame(game);
  await closeAwards(game);
  await game.pass(4000);
  expect(AwardResultView.isShown()).toBe(false);
  await game.tap(await game.waitFor('feature5010'));
  await game.waitFor('cell1');
  expect(game.text).toContain('已獲得');
});
