import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { CommonActivityView } from '../shared/CommonActivityView';
import { FestivalTabView } from './FestivalTabView';

const SEEN = 4;

/** The festival hall: a tab for each of its events. */
export class FestivalView extends CommonActivityView {
  /** `first`: the event that shows first, or something that lies in it. */
  constructor(first?: Feature | number) {
    super(GameData.featureData.getFeature(FeatureId.FESTIVAL_HALL), FestivalView.tabOf(first));
  }

  /** The tab of the hall in which a feature lies. */
  static tabOf(first?: Feature | number): Feature | null {
    let feature = typeof first === 'number' ? GameData.featureData.getFeature(first) : (first ?? null);
    while (feature?.parent && feature.parent.id !== FeatureId.FESTIVAL_HALL) feature = feature.parent;
    return feature;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FestivalTabView;
  }

  /** The first tabs are seen anyway. */
  override scrollTo(feature: Feature, atOnce = false): void {
    if (this.tabList.array.indexOf(feature) >= SEEN) super.scrollTo(feature, atOnce);
  }
}
