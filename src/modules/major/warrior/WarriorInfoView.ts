import { AbstractFullTabPopup, WarriorFeatureTab } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorFeatureData } from '@/model/meta/warrior/WarriorFeatureData';
import type { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import type { GuideClient } from '@/view/GuideClient';
import { LESSONS } from './lessons';

/** The frame around the pages on which a hero grows. */
export class WarriorInfoView extends AbstractFullTabPopup implements GuideClient {
  override readonly ground = {
    10040101: 'ui/bg/showcase_land.png',
    10040102: 'ui/bg/showcase_land.png',
    10040103: 'ui/bg/showcase_land.png',
    10040105: 'ui/bg/foster_bg.jpg',
    10040106: 'ui/bg/showcase_land.png',
    10040107: 'ui/bg/showcase_land.png',
    10040108: 'ui/bg/showcase_land.png',
  };

  warrior: Warrior;
  protected override tabRoom = 704;

  constructor(context?: WarriorInfoContext) {
    super(context?.feature);
    this.warrior = context?.warrior ?? GameData.warriorData.getMajorWarrior();
  }

  get featureId(): number {
    return FeatureId.WARRIORS;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = WarriorFeatureTab;
  }

  protected override tabOf(feature: Feature): WarriorFeatureData {
    return new WarriorFeatureData(feature, this.warrior);
  }

  override updateFeatureList(): void {
    super.updateFeatureList();
    const stars = GameData.featureData.getFeature(FeatureId.WARRIOR_STAR);
    stars.stage = Number(this.warrior.getForm().startAwaken);
    stars.update();
  }

  getGuideList(): number[] {
    return LESSONS.flatMap(({ tabSteps }) => tabSteps);
  }

  getGuideTarget(id: number): Sprite | null {
    const lesson = LESSONS.find(({ tabSteps }) => tabSteps.includes(id));
    return lesson?.suits(this.warrior) ? this.getTabToOpen(lesson.tab) : null;
  }

  getGuideRect(): null {
    return null;
  }
}
