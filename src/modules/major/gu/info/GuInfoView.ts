import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { InnFeature } from '@/conf/inn/InnConstants';
import type { Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { Gu } from '@/model/meta/gu/Gu';
import { GuFeatureData } from '@/model/meta/gu/GuFeatureData';
import type { GuInfoContext } from '@/model/meta/gu/GuInfoContext';
import type { GuideClient } from '@/view/GuideClient';

import { GuFeatureTab } from './GuFeatureTab';

const GUIDES = { wash: 25105, star: 25505 };

/** The frame around the pages of a gu. */
export class GuInfoView extends AbstractFullTabPopup implements GuideClient {
  override readonly ground = 'ui/bg/showcase_land.png';
  currentGu: Gu;

  constructor({ gu }: GuInfoContext) {
    super();
    this.currentGu = gu;
  }

  get featureId(): number {
    return FeatureId.GU_LIST;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = GuFeatureTab;
  }

  getGuideList(): number[] {
    return [GUIDES.wash, GUIDES.star];
  }

  getGuideTarget(id: number): Sprite | null {
    const { guData, featureData } = GameData;
    const [tab, suits] =
      id === GUIDES.wash ? [FeatureId.GU_WASH, guData.hasCanWash] : [FeatureId.GU_STAR, guData.hasCanStar];
    return this.visible && suits && featureData.isFeatureOpen(InnFeature.GU) ? this.getTabToOpen(tab) : null;
  }

  getGuideRect(): null {
    return null;
  }

  protected override tabOf(feature: Feature): GuFeatureData {
    return new GuFeatureData(feature, this.currentGu);
  }
}
