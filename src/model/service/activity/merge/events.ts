import { GameConfig } from '@/conf/GameConfig';
import { findMergeGroup } from '@/model/meta/activity/mergeGroups';
import { GameData } from '@/model/meta/GameData';

export const REMOTE = 'mergeActivityRO';

/** Picks the offers for this server. Without a fitting row the old ones stay. */
export function pickGroup(name: 'mergeRechargeGroup' | 'mergeLoginGroup' | 'mergeLotteryGroup', activityId: number) {
  const { globalInfo, activityData } = GameData;
  const openDay = activityData.getActivity(activityId)?.getStartOpenDay() ?? 0;
  const group = findMergeGroup(GameConfig.getSheetList(name, 'id'), globalInfo.mergeCount, openDay);
  if (group) globalInfo[name] = group.id;
}

/** A closed feature keeps its red dot as it was. */
export function showTip(featureId: number, count: () => number | boolean) {
  const { featureData } = GameData;
  if (featureData.isFeatureOpen(featureId)) featureData.getFeature(featureId).setTipNum(Number(count()));
}
