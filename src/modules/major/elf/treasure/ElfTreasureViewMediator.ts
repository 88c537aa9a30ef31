import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { AlertContext, AlertView, CommonRuleView } from '@/core/ui';
import { ElfTreasureData } from '@/model/meta/elf/ElfTreasureData';
import { LightenTemplate } from '@/model/meta/festival/LightenTemplate';
import { GameData } from '@/model/meta/GameData';
import { ElfTreasureService } from '@/model/service/common/elf/ElfTreasureService';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import { type ElfTreasureView, GUIDE_PATH } from './ElfTreasureView';
import { followTracking } from './followTracking';

const RULE = 3806;

export class ElfTreasureViewMediator extends AbstractPopupMediator<ElfTreasureView> {
  private readonly elves = this.getService(ElfTreasureService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    this.elves.checkElfTreasureQuests();
    GameData.profile.getCd(CounterId.ELF_TREASURE_HUNTS).onUpdate(this, this.onCountChange);
    view.pathBtn.on('click', this, this.onPath);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.receiveBtn.on('click', this, () => this.elves.receiveElfTreasureQuestsAward());
    view.treasureLevelBtn.on('click', this, () =>
      this.getService(FeatureService).openFeature(ElfTreasureData.LEVEL_FEATURE),
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ELF_TREASURE_LEVEL_UPDATE', () => this.view.refreshTreasureLevel());
  }

  override onReconnected(): void {
    this.elves.checkElfTreasureQuests();
    this.view.onUpdate();
  }

  /** Whoever had none left has no quest yet. */
  private onCountChange(): void {
    if (!GameData.questsElfTreasureData.questsElfTreasure.getQuests()) this.elves.checkElfTreasureQuests();
  }

  private onPath(): void {
    const quests = GameData.questsElfTreasureData.questsElfTreasure.getQuests();
    this.getService(ProfileService).finishGuide(GUIDE_PATH);
    if (!this.elves.checkMapRoom()) return;
    // The request for it has gone astray.
    if (!quests || quests.isFinished()) this.elves.checkElfTreasureQuests();
    else if (LightenTemplate.checkOneKeyFinishByFeatureId(FeatureId.ELF_TREASURE)) this.offerHoliday();
    else followTracking();
  }

  private offerHoliday(): void {
    const question = new AlertContext(
      '大俠，現在正在<#g>輕鬆假日<#n>期間，可選擇<#g>一鍵完成<#n>禦靈尋蹤，是否前往<#g>輕鬆假日<#n>？',
      followTracking,
      () => this.getService(FeatureService).openFeature(FeatureId.FESTIVAL_HOLIDAY),
    );
    Object.assign(question, { yesLabel: '繼續尋蹤', cancelLabel: '前往', closeRunCancel: false, singleton: true });
    AlertView.confirm(question);
  }
}
