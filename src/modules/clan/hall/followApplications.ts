import { FeatureId } from '@/conf/feature/FeatureId';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';

/** Tells a view how many applications wait: now, and whenever that changes. */
export function followApplications(view: Sprite, show: (count: number) => void): void {
  const feature = GameData.featureData.getFeature(FeatureId.CLAN_MEMBERS);
  feature.onUpdate(view, () => show(feature.displayTipNum));
  show(feature.displayTipNum);
}
