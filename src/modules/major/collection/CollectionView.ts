import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';

/** The home of the antiques. */
export class CollectionView extends AbstractFullTabPopup {
  override readonly ground = 'ui/bg/collection_bg.jpg';

  /** A feature that has no tab here opens the first one. */
  constructor(tab?: Feature) {
    super(tab ?? null);
  }

  get featureId(): number {
    return 15001;
  }

  /** The levels are a popup over the list. */
  override getFeatureList(): Feature[] {
    return super.getFeatureList().filter(({ id }) => id !== FeatureId.COLLECTION_LEVELS);
  }
}
