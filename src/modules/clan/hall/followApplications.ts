import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';

const MEMBER_TAB = 70010101;

/** Tells a view how many applications wait: now, and whenever that changes. */
export function followApplications(view: Sprite, show: (count: number) => void): void {
  const feature = GameData.featureData.getFeature(MEMBER_TAB);
  feature.onUpdate(view, () => show(feature.displayTipNum));
  show(feature.displayTipNum);
}
