/*
 * Plays the lucky number through FestivalLuckyService against the simulated world, from the pick
 * through the draw to the receipt, and turns the pages of a tier's winners. Each step is followed
 * by settle, because the state in GameData.festivalData.luckyNumber changes only when the answer
 * arrives. The red dot is checked next to hasLuckyResult, as the two are worked out separately.
 */
import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGameIn } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { FestivalLuckyService } from './FestivalLuckyService';

/** A Wednesday in the server's time zone. */
const at = (hour: number, minute = 0) => Date.UTC(2027, 0, 6, hour - 8, minute);
const { luckyNumber } = GameData.festivalData;
const dot = () => GameData.featureData.getFeature(FeatureId.FESTIVAL_LUCKY).displayTipNum;

async function start(now: number) {
  const game = await playGameIn({ now }, 'player', ActivityService, ItemService, FestivalLuckyService);
  await game.settle();
  return { ...game, service: Facade.getService(FestivalLuckyService) };
}

it('takes three digits until the evening, and pays for those that were drawn', async () => {
  const { service, settle, press } = await start(at(12));
  service.festivalLuckySelectNum([3, 8, 0]);
  await settle();
  expect([luckyNumber.luckySelectNums, luckyNumber.luckyLotteryNums]).toEqual([[3, 8, 0], []]);
  // Today's pick is made, so the dot no longer calls for one, and there is nothing to take yet.
  expect([service.hasLuckyResult(), dot()]).toEqual([false, 0]);

  await press('festivalRO', '幸運數字猜中幾個 (0–3)', '2');
  for (let i = 0; i < 4; i++) await press('festivalRO', '到下個抽獎時刻');
  service.getFestivalLuckyLotteryNum();
  await settle();
  const right = luckyNumber.luckyLotteryNums.filter((num, i) => num === luckyNumber.luckySelectNums[i]);
  // The dot is back for the waiting result, no longer for the pick.
  expect([right.length, service.hasLuckyResult(), dot()]).toEqual([2, true, 1]);

  service.receiveFestivalLucky();
  await settle();
  expect([service.hasLuckyResult(), dot()]).toEqual([false, 0]);
});

it('names the winners of a tier page by page', async () => {
  const { service, settle } = await start(at(21, 5));
  service.getFestivalLuckyAwardProfile(2, 2);
  await settle();
  const tier = luckyNumber.getLuckyAwardByRightNum(2)!;
  // Page 2 was asked for directly, without page 1; it is stored under its own number and holds a
  // single name.
  expect([tier.pages, tier.currPage, tier.profileMap[2].length]).toEqual([2, 2, 1]);
});
