import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';

/** The frame around the partners' cards. */
export class FavorBaseView extends AbstractFullTabPopup {
  /** The feature that the player has asked for. */
  readonly childFeature: number;

  constructor(context?: Feature) {
    super();
    this.childFeature = context?.id ?? 0;
  }

  get featureId(): number {
    return FeatureId.FAVOR;
  }

  /** The credit has a popup of its own. */
  override getFeatureList(): Feature[] {
    return super.getFeatureList().filter(({ id }) => id === FeatureId.FAVOR_PARTNERS);
  }
}
