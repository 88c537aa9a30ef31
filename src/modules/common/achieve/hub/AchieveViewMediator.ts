import type { Achieve } from '@/model/meta/achieve/Achieve';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { Cd } from '@/model/meta/profile/Cd';
import { AchieveService, HUB_SEEN } from '@/model/service/common/achieve/AchieveService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractFullPopupMediator } from '@/view';
import { AchieveLevelAwardCmd, AchieveLimitInfoCmd } from '../../commands';
import type { AchieveView } from './AchieveView';

export class AchieveViewMediator extends AbstractFullPopupMediator<AchieveView> {
  override hideRes = true;
  /** The player comes back from wherever its entries lead. */
  override closeWhenFullPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.draw();
    view.awardBtn.on('click', this, () => AchieveLevelAwardCmd.start());
    for (const button of [view.chapterBtn, view.fairySoundBtn])
      button.on('click', this, () => this.open(button.feature.id));
    view.on('E_ENTRY', this, ({ id }: Feature) => this.open(id));
    view.on('PUTH_FEATURE', this, (cd: Cd) => this.open(cd.getTemplate()?.feature ?? 0));
    view.on('E_LIMIT', this, ({ templateId }: Achieve) => AchieveLimitInfoCmd.start(templateId));
    view.on('CLOSE_ACHIEVE', this, this.refreshLimit);
    GameData.featureData.on('FEATURE_UPDATE', this, () => view.drawLists());
    this.endReminder(HUB_SEEN, () => this.getService(AchieveService).checkAchieveTip());
    // One may have run out while no screen was watching.
    this.getService(AchieveService).limitQuestsFinishMail();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACHIEVE_LIMIT_RED_REFRESH', () => this.view.onCheckLimitRed());
    this.onNotify('ACHIEVE_LEVEL_REFRESH', () => this.view.drawLevel());
    this.onNotify('QUESTS_DAILY_UPDATE', () => this.view.drawLists());
  }

  private open(featureId: number): void {
    this.getService(FeatureService).openFeature(featureId);
  }

  private refreshLimit(achieve: Achieve): void {
    this.getService(AchieveService).limitQuestsFinishMail();
    this.view.refreshLimit(achieve);
  }
}
