import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemService } from '@/model/service/common/item/ItemService';
import { playGame, playGameIn } from '../../../../../world/playGame';
import { VipService } from './VipService';

const GIFT_TIP = 'LOCAL_VIP_LEVEL_GIFT_DAY_TIP';

const { profile } = GameData;
const service = () => Facade.getService(VipService);
const dot = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  GameData.setLocalValue(GIFT_TIP, 0);
});
afterEach(() => void vi.restoreAllMocks());

it('counts FeatureId.VIP awards and gifts: the cheap ones once a day, none before their list has come', async () => {
  const game = await playGame('player', ItemService, VipService);
  const recounted = async () => {
    service().checkVipTip();
    await game.settle();
    return dot(FeatureId.VIP);
  };
  // Levels 0 to 6, three gifts for goods, and a free one.
  expect(dot(FeatureId.VIP)).toBe(7 + 3 + 1);
  game.player.bag.take([{ id: 10100001, num: game.player.bag.count(10100001) - 100 }]);
  await game.settle();
  expect(dot(FeatureId.VIP)).toBe(7 + 2 + 1);
  GameData.setLocalTipTime(GIFT_TIP);
  expect(await recounted()).toBe(7 + 1);
  profile.commonData.vipLevelGiftList = null;
  expect(await recounted()).toBe(7);
});

it('counts FeatureId.VIP gifts also when the server leaves out the empty list of those bought', async () => {
  await playGameIn({ terse: true }, 'player', ItemService, VipService);
  expect(dot(FeatureId.VIP)).toBe(7 + 3 + 1);
});

it('tells of a FeatureId.VIP level, and takes a missing one as none', async () => {
  const game = await playGame('player', VipService);
  const heard = vi.fn();
  profile.once('PROFILE_VIP_UPDATE', null, heard);
  game.answer(1034, { vip: profile.vip });
  expect(heard).toHaveBeenCalledOnce();
  game.answer(1034, {});
  expect(profile.vip).toBe(0);
});
