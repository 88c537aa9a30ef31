/*
 * Checks that the idle feature shows one dot for a ground never entered and another while idling
 * is still worthwhile.
 */
import { expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame } from '../../../../../world/playGame';
import { PveHangUpService } from './PveHangUpService';
import { PveService } from './PveService';

it('calls the player to a ground where he has never idled, and while there is time left', async () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  const game = await playGame('player', ItemService, PveService, PveHangUpService);
  const dots = () => GameData.featureData.getFeature(FeatureId.HANG_UP).displayTipNum;
  // Both reasons hold at the start: the farthest ground is new, and time is left.
  expect(dots()).toBe(2);
  Facade.getService(PveHangUpService).enterHangUpScene(GameData.pveData.getMaxHangUpScene()!.templateId);
  await game.settle();
  // Entering sets enteredHangUp, which takes away the first dot and leaves the second.
  expect(dots()).toBe(1);
});
