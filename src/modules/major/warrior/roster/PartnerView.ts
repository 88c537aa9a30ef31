import { AbstractFullTabPopup, FeatureSlipTab } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';

/** Roster and handbook, above the navigation bar. */
export class PartnerView extends AbstractFullTabPopup {
  get featureId(): number {
    return FeatureId.PARTNERS;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FeatureSlipTab;
  }

  /** The kept line-ups are a child of the feature too, but a screen of their own. */
  override getFeatureList(): Feature[] {
    return super.getFeatureList().filter(({ id }) => id === FeatureId.WARRIORS || id === FeatureId.WARRIOR_HANDBOOK);
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }
}
