import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { screenTable } from '@/view';
import { CommonActivityView } from '../shared/CommonActivityView';

const HUB = 5024;

/** The hub of what merged servers offer. */
export class MergeActivityView extends CommonActivityView {
  constructor(first?: Feature) {
    super(GameData.featureData.getFeature(HUB), first);
  }

  /** One without a page has no tab. */
  override getFeatureList(): Feature[] {
    return super.getFeatureList().filter(({ id }) => screenTable.hasPage(id));
  }
}
