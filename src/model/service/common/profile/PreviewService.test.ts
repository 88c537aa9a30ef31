import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ItemService } from '@/model/service/common/item/ItemService';
import { VipService } from '@/model/service/common/shop/VipService';
import { playGame } from '../../../../../world/playGame';
import { FairySoundService } from './FairySoundService';
import { PreviewService } from './PreviewService';

const SCORE = 34020002;

const { profile } = GameData;
const dot = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => void vi.restoreAllMocks());

it('takes each award once, and knows that after the next login', async () => {
  const game = await playGame('player', ItemService, VipService, PreviewService, FairySoundService);
  const [preview] = GameConfig.getSheetList('dreamInfoPreview', 'id');
  for (let taps = 0; taps < 2; taps++) {
    Facade.getService(VipService).receiveActiveGift(3);
    Facade.getService(VipService).buyVipGift(2);
    Facade.getService(PreviewService).receiveDreamInfoPreviewAward(preview.id);
    Facade.getService(PreviewService).receiveVersionForeshow();
  }
  Facade.getService(FeatureService).receiveFeatureForeshowAward();
  for (let taps = 0; taps < 2; taps++) Facade.getService(FairySoundService).activeFairySound(SCORE);
  await game.settle();
  Facade.getService(FairySoundService).useFairySound(2001, SCORE);
  Facade.getService(FairySoundService).finishFairySound(SCORE);
  Facade.getService(PreviewService).receiveDreamInfoPreviewAward(preview.id);
  await game.settle();
  expect([game.shown('AwardResultView.alert').length, game.shown('TipsView.showAlert')]).toEqual([3, []]);
  expect(game.notices).toContainEqual(['FAIRY_SOUND_LISTENED', SCORE]);

  const expectTaken = () => {
    expect(profile.commonData).toMatchObject({ vipActiveList: [3], vipLevelGiftList: [2] });
    expect(profile.simpleData).toMatchObject({
      dreamInfoPreviewReceiveds: [preview.id],
      versionForeshowReceivedIds: [1],
      featureForeshowList: [GameConfig.getSheetList('featureForeshow', 'id')[0].id],
      fairySoundActivateds: [34020001, SCORE],
      fairySoundListenedCountMap: { [SCORE]: 1 },
      fairySound: { 2001: SCORE },
    });
    // What is left is hidden from others, and has no red dot.
    expect([dot(1010105), dot(FeatureId.FAIRY_SOUNDS)]).toEqual([0, 0]);
    expect(profile.simpleData.fairySoundList.map(({ flags }) => flags)).toEqual([8, 12, 0, 0, 16]);
  };
  expectTaken();
  await game.logInAnew();
  expectTaken();
});
