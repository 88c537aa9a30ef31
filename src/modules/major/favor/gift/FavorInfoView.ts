import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { FavorInfoContext } from '@/model/meta/favor/FavorInfoContext';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import type { Feature } from '@/model/meta/feature/Feature';
import { FavorFeatureData } from './FavorFeatureData';
import { FavorFeatureTab } from './FavorFeatureTab';

/** The frame around one partner's pages. */
export class FavorInfoView extends AbstractFullTabPopup {
  override readonly ground = 'ui/bg/favor_bg.jpg';

  favorNpc: FavorNpc;

  constructor(context: FavorInfoContext) {
    super();
    this.favorNpc = context.favorNpc;
  }

  get featureId(): number {
    return FeatureId.FAVOR_PARTNERS;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FavorFeatureTab;
  }

  protected override tabOf(feature: Feature): FavorFeatureData {
    return new FavorFeatureData(feature, this.favorNpc);
  }
}
