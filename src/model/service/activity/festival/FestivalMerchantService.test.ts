/*
 * Plays the merchant through one run in a simulated game: buying until the second floor opens,
 * showing that floor, then ending the activity. Each step builds on the record and the items the
 * one before it left, so their order matters.
 */
import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame } from '../../../../../world/playGame';
import { ActivityService } from '../ActivityService';
import { FestivalMerchantService } from './FestivalMerchantService';

const SILK_KNOT = 36200002;

it('opens the next floor of the merchant by spending, and takes back what was not spent', async () => {
  const game = await playGame('player', ActivityService, ItemService, FestivalMerchantService);
  await game.settle();
  const service = Facade.getService(FestivalMerchantService);
  const { merchant: record } = GameData.festivalData;
  const [gift] = record.merchantFloorExchangeMap[1];
  expect([record.merchantUnlockFloor, record.merchantFloorList[1].lessConsume?.num]).toEqual([1, 20]);

  // Both requests go out before the world settles, and their combined spending opens floor 2.
  service.merchantExchange(record.merchantFloorExchangeMap[1][1].templateId, 13);
  service.merchantExchange(gift.templateId, 1);
  await game.settle();
  expect([record.merchantUnlockFloor, record.newFloorUnlock]).toEqual([2, true]);
  expect([gift.bought, GameData.itemData.getItemNum(SILK_KNOT)]).toEqual([1, 880]);
  service.showMerchantFloors();
  // The new floor's own `unlock` is set by `showMerchantFloors`, which also lowers the flag.
  expect([record.newFloorUnlock, record.merchantFloorList[1].unlock]).toEqual([false, true]);

  // Ending the activity takes the remaining 880 knots, hence the 0 below.
  await game.press('activity', '結束活動 (編號)', '6017');
  await game.settle();
  expect(GameData.itemData.getItemNum(SILK_KNOT)).toBe(0);
});
