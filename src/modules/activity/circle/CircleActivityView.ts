import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { screenTable } from '@/view/screenTable';
import { CommonActivityView } from '../shared/CommonActivityView';

const CIRCLE = 31008;

/** The hub of the activities that come round again and again. */
export class CircleActivityView extends CommonActivityView {
  constructor(first?: Feature) {
    super(GameData.featureData.getFeature(CIRCLE), first);
  }

  /** One that runs without a page here has no tab. */
  override getFeatureList(): Feature[] {
    return super.getFeatureList().filter(({ id }) => screenTable.hasPage(id));
  }
}
