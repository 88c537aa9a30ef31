import { FeatureVipTab } from '@/component';
import type { Feature } from '@/model/meta/feature/Feature';
import { AbstractFullTabPopup } from '@/view';

const DIRECT_BUY = 5006;

/** Packs that are bought directly, and gifts for videos, each kind on its tab. */
export class DirectBuyGiftEnterView extends AbstractFullTabPopup {
  constructor(first: Feature | null = null) {
    super(first);
  }

  get featureId(): number {
    return DIRECT_BUY;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FeatureVipTab;
  }
}
