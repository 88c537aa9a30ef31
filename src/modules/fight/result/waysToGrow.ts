import { GameData } from '@/model/meta/GameData';

/** A feature that makes the player's heroes stronger. */
export interface StrongerEntry {
  icon: number;
  featureId: number;
  /** Something can be done there at once. */
  isReady: boolean;
}

const SHOWN = 5;

/** Level, equipment, stars, talent, weapons and line-up. */
const features = [100401, 10040101, 10040103, 10040102, 10040107, 100402];

/** What is open to the player. Where something can be done at once comes first. */
export function waysToGrow(): StrongerEntry[] {
  const { featureData } = GameData;
  return features
    .filter((id) => featureData.isFeatureOpen(id))
    .map((id) => ({ icon: id, featureId: id, isReady: featureData.getFeature(id).displayTipNum > 0 }))
    .sort((a, b) => Number(b.isReady) - Number(a.isReady))
    .slice(0, SHOWN);
}
