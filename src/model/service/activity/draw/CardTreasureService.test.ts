/*
 * Plays the card tower against a simulated game world and compares the shared card data, the bag,
 * the tip dots and the award popups with what they should be once the answers have settled. A
 * start helper boots the services and loads the first floor. Its after function makes several
 * calls back to back and waits once, so two taps can fall into the same round trip.
 */
import { expect, it } from 'vitest';
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { CardTreasureItem } from '@/model/meta/activity/CardTreasureData';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { CardTreasureService } from './CardTreasureService';

const TOOL = 36100001;
const { cardTreasureData: data, itemData, featureData } = GameData;
const dot = (id: number) => featureData.getFeature(id).displayTipNum;

async function start() {
  const game = await playGame('player', ActivityService, ItemService, CardTreasureService);
  const service = Facade.getService(CardTreasureService);
  // The calls run without a wait between them, so a second tap is made while the first is still
  // unanswered.
  const after = async (...calls: (() => unknown)[]) => {
    for (const call of calls) call();
    await game.settle();
  };
  await after(() => service.getCardTreasureData());
  return { ...game, service, after, awards: () => game.shown('AwardResultView.alert').length };
}

it('shows what a floor holds until its prize is chosen, and then nothing', async () => {
  const game = await start();
  const faces = () => data.treasureCells.filter(({ awardItem }) => awardItem).length;
  // Before a choice, 17 of the 18 cells carry an award and the first one, kept for the prize, is
  // null.
  expect([data.treasureCells.length, faces(), data.treasureCells[0].awardItem]).toEqual([18, 17, null]);
  const choices: boolean[] = [];
  // The notice carries the prize for a first choice and null for a replacement, which gives true
  // and then false.
  Facade.addNotify('CARD_TREASURE_PRIZE', game, ({ data: first }) => choices.push(!!first));
  for (const id of [11, 12]) await game.after(() => game.service.changeCardTreasurePrize(id));
  expect([choices, data.treasurePrize?.prizeTemplateId]).toEqual([[true, false], 12]);
  await game.after(() => game.service.getCardTreasureData());
  expect(faces()).toBe(0);
});

it('turns one card a tap, and finds the prize wherever it lies when the floor comes again', async () => {
  const game = await start();
  const [, , card, other] = data.treasureCells;
  await game.after(() => game.service.changeCardTreasurePrize(11));
  await game.press('cardTreasureRO', '下一張翻到大獎');
  // Both taps share one pending call, so the second is dropped and its card stays hidden.
  await game.after(
    () => game.service.lottery(card),
    () => game.service.lottery(other),
  );
  expect([card.status, other.status, data.treasurePrized]).toEqual([
    CardTreasureItem.PRIZE,
    CardTreasureItem.HIDDEN,
    true,
  ]);
  // Nobody listens for the lottery notice here, so the service raises the popup itself.
  expect([itemData.getItemNum(TOOL), game.awards()]).toEqual([29, 1]);
  await game.after(() => game.service.getCardTreasureData());
  // After a reload the prize lies in the third cell, the one that was turned, and no longer in the
  // first.
  expect(data.treasureCells[2].awardItem?.id).toBe(data.treasurePrize?.award.id);
  await game.after(() => game.service.enterNextFloor());
  expect([data.treasureFloor, data.treasurePrize, data.treasurePrized]).toEqual([2, null, false]);
});

it('has dots for a free pack and for a card that can be turned', async () => {
  const game = await start();
  expect([dot(FeatureId.CARD_TREASURE_GIFTS), dot(FeatureId.CARD_TREASURE)]).toEqual([1, 1]);
  await game.after(() => game.service.buyGift(data.giftList[0]));
  expect([dot(FeatureId.CARD_TREASURE_GIFTS), itemData.getItemNum(TOOL)]).toEqual([0, 32]);
  // The last run's stop is told late, in the middle of the next.
  data.treasureConsumeNum = 999;
  // The activity still runs, so the service has to drop the price of 999 and load the real one.
  // The dot could not be lit with the old price.
  await game.after(() => Facade.notify('ACTIVITY_STOP', GameData.activityData.getActivity(ActivityId.CARD_TREASURE)!));
  expect([dot(FeatureId.CARD_TREASURE), data.treasureInited]).toEqual([1, true]);
  // Now the run really ends: both dots go out and the price counts as unknown.
  await game.press('activityRO', '結束活動 (編號)', '3040');
  expect([dot(FeatureId.CARD_TREASURE_GIFTS), dot(FeatureId.CARD_TREASURE), data.treasureInited]).toEqual([
    0,
    0,
    false,
  ]);
});
