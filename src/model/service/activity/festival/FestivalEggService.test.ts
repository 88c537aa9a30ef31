import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { FestivalEggService } from './FestivalEggService';
import { FestivalPackService } from './FestivalPackService';

const HAMMER = 34000016;

const play = async () => {
  const game = await playGame('player', ActivityService, ItemService, FestivalEggService, FestivalPackService);
  await game.settle();
  return { game, service: Facade.getService(FestivalEggService), record: GameData.festivalData.eggs };
};

it('smashes eggs up to the special one, which opens for nothing and leads to the next stage', async () => {
  const { game, service, record } = await play();
  const hammers = () => GameData.itemData.getItemNum(HAMMER);
  const [first] = record.getGoldenEggByStage();
  expect([record.getGoldenEggByStage().length, record.getGoldenEggStageList().length, hammers()]).toEqual([7, 5, 30]);

  service.selectGoldenEggAwardType(first.id);
  await game.settle();
  for (let i = 0; i < 3; i++) {
    service.smashGoldenEgg(1);
    service.smashGoldenEgg(2);
    await game.settle();
  }
  expect([record.goldenEggCount, record.isSpecialEggDue, hammers()]).toEqual([3, true, 27]);

  service.selectGoldenEggAwardType(record.getGoldenEggByStage()[1].id);
  await game.settle();
  expect(record.goldenEggAwardType).toBe(first.id);

  service.smashGoldenEgg(3);
  await game.settle();
  expect([record.goldenEggCount, record.goldenEggStage, record.goldenEggAwardType, hammers()]).toEqual([3, 2, 0, 27]);
});

it.each([
  [0, 5],
  [null, 5],
  [3, 15],
])('shows what an egg held to who has left its page: a factor of %j gives %i', async (rateCount, num) => {
  const { game } = await play();
  game.answer(65703, { index: 1, targetAward: { id: HAMMER, num: 5 }, otherAwards: null, rateCount, special: false });
  expect(game.shown('AwardResultView.alert')).toMatchObject([[{ awardList: [{ id: HAMMER, num }] }]]);
});

it('keeps when a pack is offered again, unless its sale brings another time', async () => {
  const { game } = await play();
  const [gift] = GameData.festivalData.eggGifts.list;
  for (const refreshTime of [7, null]) game.answer(65413, { id: gift.id, buyCount: 1, refreshTime });
  expect([gift.buyCount, gift.refreshTime]).toEqual([1, 7]);
});
