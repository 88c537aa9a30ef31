/*
 * Opens the pages under the beast's feature as tabs, beginning with the feature whose id is given;
 * 0 hands null to the base class instead of a feature. The tabs are drawn with the festival's own
 * renderer.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { CommonActivityView } from '../../../shared/CommonActivityView';
import { FestivalTabView } from '../../FestivalTabView';

/** What belongs to the festival's beast: packs, an exchange, and the rank. */
export class FestivalMonsterChildView extends CommonActivityView {
  constructor(first = 0) {
    super(
      GameData.featureData.getFeature(FeatureId.FESTIVAL_BEAST),
      first ? GameData.featureData.getFeature(first) : null,
    );
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FestivalTabView;
  }
}
