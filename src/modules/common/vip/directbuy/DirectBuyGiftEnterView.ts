import { AbstractFullTabPopup, FeatureVipTab } from '@/component';
import type { Feature } from '@/model/meta/feature/Feature';

const DIRECT_BUY = 5006;

/** Packs that are bought directly, and gifts for videos, each kind on its tab. */
export class DirectBuyGiftEnterView extends AbstractFullTabPopup {
  override readonly ground = {
    500601: 'ui/bg/vip/day.jpg',
    500602: 'ui/bg/vip/week.jpg',
    500603: 'ui/bg/vip/month_packs.jpg',
    500604: 'ui/bg/vip/movie.jpg',
  };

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
