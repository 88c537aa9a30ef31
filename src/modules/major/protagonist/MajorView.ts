import { AbstractFullTabPopup, FeatureCommonTab } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import { MAJOR_TABS } from './features';

/** Narrow, so that three leave room for the resources beside them. */
class MajorTab extends FeatureCommonTab {
  constructor() {
    super(80);
  }
}

/** The protagonist's screen. The navigation bar leads out of it. */
export class MajorView extends AbstractFullTabPopup {
  override readonly ground = {
    100301: 'ui/bg/showcase_land.png',
    100302: 'ui/bg/major_skill_head.png',
  };

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = MajorTab;
  }

  get featureId(): number {
    return FeatureId.MAJOR;
  }

  override getFeatureList(): Feature[] {
    return super.getFeatureList().filter(({ id }) => MAJOR_TABS.includes(id));
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }
}
