import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Rect, Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { GuideClient } from '@/view/GuideClient';

/** The tab that each guide points at. */
const GUIDED: Record<number, number | undefined> = { 12204: FeatureId.TRIAL_TOWER, 27504: FeatureId.GU_TOWER };

/** The frame of the elements and the two towers. */
export class TrialPointView extends AbstractFullTabPopup implements GuideClient {
  get featureId(): number {
    return FeatureId.TRIAL_GROUNDS;
  }

  /** A locked tab shows, and says what opens it. */
  override getFeatureList(): Feature[] {
    return GameData.featureData.getFeature(this.featureId).visibleChildren;
  }

  override updateFeatureList(): void {
    this.currentFeature ??= this.getFeatureList().find(({ open }) => open) ?? null;
    super.updateFeatureList();
  }

  getGuideList(): number[] {
    return Object.keys(GUIDED).map(Number);
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    const tab = GUIDED[id];
    if (!tab || !this.visible || !GameData.featureData.isFeatureOpen(tab)) return null;
    return tab === FeatureId.TRIAL_TOWER && !GameData.trialData.attackable() ? null : this.getTabToOpen(tab);
  }
}
