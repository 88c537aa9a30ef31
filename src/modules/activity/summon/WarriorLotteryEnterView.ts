import { FeatureWith_128 } from '@/component';
import type { Rect, Sprite } from '@/engine';
import type { GuideClient } from '@/interfaces/GuideClient';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { CARRY_FEATURE, NEW_FEATURE, SUMMON_FEATURE } from '@/model/meta/summon/summonFeatures';
import { AbstractFullTabPopup } from '@/view';

const GUIDE_TO_TAB = 13703;

/** The hub of summoning: a tab for each kind of pool, and one that leads to the carry sword. */
export class WarriorLotteryEnterView extends AbstractFullTabPopup implements GuideClient {
  constructor(first?: Feature) {
    super(first?.id === CARRY_FEATURE ? null : first);
  }

  get featureId(): number {
    return SUMMON_FEATURE;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FeatureWith_128;
  }

  getGuideList(): number[] {
    return [GUIDE_TO_TAB];
  }

  getGuideTarget(): Sprite | null {
    return GameData.lotteryData.canMakeFirstDraw() ? this.getTabToOpen(NEW_FEATURE) : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }
}
