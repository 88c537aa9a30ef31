import { GameData } from '@/model/meta/GameData';

/** The server's object for all activities after a merge. */
export const REMOTE = 'mergeActivityRO';

/** A closed feature keeps its red dot as it was. */
export function showTip(featureId: number, count: () => number | boolean) {
  const { featureData } = GameData;
  if (featureData.isFeatureOpen(featureId)) featureData.getFeature(featureId).setTipNum(Number(count()));
}
