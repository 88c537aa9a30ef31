/*
 * Plays the card tower in a running game, from the choice of a prize to the next floor. openFloor
 * brings both tests to a shuffled floor, and a cheat button makes the next card the prize. The
 * tests then look at the data and at the text on the screen, which may differ while something is
 * still moving.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../../test/play';
import { CircleActivityCmd } from '../../commands';
import { CardTreasurePrizeView } from './CardTreasurePrizeView';
import { CardTreasureView } from './CardTreasureView';

const { cardTreasureData: data } = GameData;

/** To a floor whose cards have been shuffled. */
async function openFloor(): Promise<Game> {
  const game = await play();
  await game.open(CircleActivityCmd, GameData.featureData.getFeature(FeatureId.CARD_TREASURE));
  // No prize is chosen yet, so the tap on a card opens the prize window instead of turning it.
  await game.tap(await game.waitFor('card3'));
  await game.waitFor('affirmBtn');
  const [{ grid }] = game.all(CardTreasurePrizeView);
  await game.tap(grid.findCell(({ key }) => key === 0)!);
  await game.tap('affirmBtn');
  const [view] = game.all(CardTreasureView);
  // First the shuffle must have begun. Waiting only for its end could succeed before it starts.
  await game.until(() => view.isDrawing);
  await game.until(() => !view.isDrawing, 'the cards were never dealt');
  return game;
}

const awardsCame = (game: Game) => game.until(() => AwardResultView.isShown(), 'no awards came');

async function closeAwards(game: Game) {
  await game.pass(2000);
  await game.tapAt(360, 100);
  await game.until(() => !AwardResultView.isShown());
}

it('turns one card at a time, and climbs behind clouds once the prize is found', async () => {
  const game = await openFloor();
  await game.press('下一張翻到大獎');
  await game.tap('card5');
  // The fifth card is still turning, so this tap must go unheard. The check below finds position 5
  // alone turned.
  await game.tap('card6');
  await awardsCame(game);
  expect(data.treasureCells.filter(({ status }) => status).map(({ pos }) => pos)).toEqual([5]);
  await closeAwards(game);
  // The same card asks a question now, since the floor's prize is won and he hasn't ticked the
  // box.
  await game.tap('card6');
  await game.rest();
  expect(game.text).toContain('是否繼續在本層翻牌');
  await game.tap('取消');
  await game.rest();
  await game.tap('nextBtn');
  await game.until(() => data.treasureFloor === 2);
  // The data are on floor 2 already, but the label still says 1 until the clouds let the view
  // draw.
  expect(game.text).toContain('第1層');
  await game.until(() => game.text.includes('第2層'), 'the clouds never parted');
});

it('shows the prize once when the tab is left before it does so', async () => {
  const game = await openFloor();
  await game.press('下一張翻到大獎');
  await game.tap('card5');
  // Long enough for the answer to come, but too short for the prize to finish shaking. Leaving now
  // makes the mediator show the award as it is removed.
  await game.pass(600);
  await game.tap('feature3100810');
  await awardsCame(game);
  await closeAwards(game);
  await game.tap(`feature${FeatureId.CARD_TREASURE}`);
  await game.waitFor('nextBtn');
  // Index 4 is the card at position 5. Back on the tab it must hold the prize, and the screen must
  // say that it is won.
  expect([data.treasureCells[4].awardItem?.id, game.text]).toEqual([
    data.treasurePrize?.award.id,
    expect.stringContaining('已獲得'),
  ]);
});
