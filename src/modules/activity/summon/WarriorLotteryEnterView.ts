import { AbstractFullTabPopup, FeatureWith_128 } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Rect, Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { GuideClient } from '@/view/GuideClient';

const GUIDE_TO_TAB = 13703;

/** The hub of summoning: a tab for each kind of pool, and one that leads to the carry sword. */
export class WarriorLotteryEnterView extends AbstractFullTabPopup implements GuideClient {
  constructor(first?: Feature) {
    super(first?.id === FeatureId.CARRY_SWORD ? null : first);
  }

  get featureId(): number {
    return FeatureId.SUMMON;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FeatureWith_128;
  }

  getGuideList(): number[] {
    return [GUIDE_TO_TAB];
  }

  getGuideTarget(): Sprite | null {
    return GameData.lotteryData.canMakeFirstDraw() ? this.getTabToOpen(FeatureId.SUMMON_NEW) : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }
}
