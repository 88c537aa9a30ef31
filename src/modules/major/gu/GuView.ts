import { AbstractFullTabPopup } from '@/component';
import { InnFeature } from '@/conf/inn/InnConstants';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { GuContext } from '@/model/meta/gu/GuContext';
import { screenTable } from '@/view';

/** The home of all that is done with gu. */
export class GuView extends AbstractFullTabPopup {
  override readonly ground = {
    10021701: 'ui/bg/gu_garden_bg.jpg',
    10021702: 'ui/bg/gu_nest_bg.jpg',
    10021703: 'ui/bg/gu_hall_bg.jpg',
    10021704: 'ui/bg/gu_garden_bg.jpg',
    10021705: 'ui/bg/gu_nest_bg.jpg',
  };

  /** The tab that a feature lies on: itself, or the one above it. Null for the whole screen. */
  static tabOf(featureId = 0): Feature | null {
    let feature: Feature | null = GameData.featureData.featureDic[featureId] ?? null;
    while (feature && feature.parent?.id !== InnFeature.GU) feature = feature.parent;
    return feature;
  }

  constructor(public context?: GuContext) {
    super(GuView.tabOf(context?.featureId));
  }

  get featureId(): number {
    return InnFeature.GU;
  }

  /** One without a page has no tab. */
  override getFeatureList(): Feature[] {
    return super.getFeatureList().filter(({ id }) => screenTable.hasPage(id));
  }
}
