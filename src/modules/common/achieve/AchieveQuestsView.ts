import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Sprite } from '@/engine';
import type { AchieveOpening } from '@/model/meta/achieve/AchieveData';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { TabContext } from '@/model/meta/TabContext';
import type { GuideClient } from '@/view/GuideClient';
import { getEntries } from './entries';

const GUIDE_DAILY_TAB = 14603;

/** The frame around the quests of the day and the week and the lists of achievements. */
export class AchieveQuestsView extends AbstractFullTabPopup implements GuideClient {
  /** The achievement at which the next page opens. */
  selectQuestsId = 0;
  fromTip = false;

  constructor({ feature, data }: TabContext<AchieveOpening>) {
    super(feature);
    this.setOpening(data);
  }

  get featureId(): number {
    return FeatureId.ACHIEVEMENTS;
  }

  setOpening({ questsId = 0, fromTip = false }: AchieveOpening = {}): void {
    this.selectQuestsId = questsId;
    this.fromTip = fromTip;
  }

  override getFeatureList(): Feature[] {
    return getEntries();
  }

  getGuideList(): number[] {
    return [GUIDE_DAILY_TAB];
  }

  getGuideTarget(id: number): Sprite | null {
    const isDue = GameData.featureData.getFeature(FeatureId.DAILY_QUESTS).displayTipNum > 0;
    return id === GUIDE_DAILY_TAB && this.visible && isDue ? this.getTabToOpen(FeatureId.DAILY_QUESTS) : null;
  }

  getGuideRect(): null {
    return null;
  }
}
