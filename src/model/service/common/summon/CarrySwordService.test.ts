import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { openSummon } from '../../../../../test/pools';
import { CarrySwordService } from './CarrySwordService';

const { featureData, profile } = GameData;
const dot = (featureId: number) => featureData.getFeature(featureId).displayTipNum;

it('keeps the carry sword to its stage, and takes its dot off the pools when it stops', async () => {
  const game = await openSummon(CarrySwordService);
  await game.press('summon', '攜劍進度 (儲值 召喚)', '0 30');
  const withCarry = dot(FeatureId.SUMMON_COMMON);
  for (const id of [121, 121, 123, 221]) Facade.getService(CarrySwordService).receiveCarrySwordAward(id);
  await game.settle();
  expect([game.calls, dot(FeatureId.CARRY_SWORD)]).toEqual([[['openActivityRO', 'receiveCarrySwordAward', 121]], 1]);
  await game.press('activity', '活動下一階段 (編號)', '3016');
  expect([profile.simpleData.getCarrySwordListByStage()[0].templateId, dot(FeatureId.CARRY_SWORD)]).toEqual([211, 0]);
  await game.press('summon', '攜劍進度 (儲值 召喚)', '0 110');
  await game.press('activity', '結束活動 (編號)', '3016');
  expect([dot(FeatureId.SUMMON_COMMON), profile.simpleData.carrySwordReceiveds]).toEqual([withCarry - 1, []]);
});
