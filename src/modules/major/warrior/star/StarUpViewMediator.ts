import { STEPS } from '@/component/growth/NodeTrack';
import { AwardItem } from '@/conf/item/AwardItem';
import { MajorSkillTemplate } from '@/conf/warrior/MajorSkillTemplate';
import type { Notice } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { AwakenSkill } from '@/model/meta/warrior/AwakenSkill';
import { StarUpContext } from '@/model/meta/warrior/StarUpContext';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { SkillService } from '@/model/service/common/warrior/SkillService';
import { WarriorGrowthService } from '@/model/service/common/warrior/WarriorGrowthService';
import { AbstractPopupMediator, loadScreenAhead } from '@/view';
import {
  AwakenSkillUpgradeCmd,
  AwakenUpgradeCmd,
  StarUpUpgradeCmd,
  WarriorAwakenResetCmd,
  WarriorGasCmd,
} from '../../commands';
import { isOnPath } from '../lessons';
import { STAR_GUIDE, STAR_PATH, type StarUpView } from './StarUpView';

/** Of the heroes' store: the player has tried to raise a star. */
const FLAG_TRIED_STARS = 2;
/** The new star shines for so long before its result comes. */
const SHINE_MS = 400;
/** The page holds still for these. */
const HELD_FOR = ['starUpgrade', 'upgradeAwakenStage'];

declare module '@/core/mvc' {
  interface Notifications {
    AWAKEN_MAX_VIEW_CLOSE: undefined;
    WARRIOR_STAR_UPGRADE_VIEW_CLOSE: undefined;
  }
}

export class StarUpViewMediator extends AbstractPopupMediator<StarUpView> {
  private readonly service = this.getService(WarriorGrowthService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.activateBtn.on('click', this, this.onUpgrade);
    view.upgradeBtn.on('click', this, this.onUpgrade);
    view.toAwaken.on('click', this, () => service.startAwaken(view.warrior.formId));
    view.awakenUpBtn.on('click', this, this.onAwakenUp);
    view.awakenBtn.on('click', this, this.onAwaken);
    view.resetBtn.on('click', this, () => view.copyWarrior || service.getAwakenResetItem(view.warrior.templateId));
    view.gasBtn.on('click', this, () => WarriorGasCmd.start(view.warrior));
    view.on('AWAKEN_SKILL_CLICK', this, (skill: AwakenSkill) => view.copyWarrior || AwakenSkillUpgradeCmd.start(skill));
  }

  override listNotify(): void {
    super.listNotify();
    const { view } = this;
    this.onNotify('WARRIOR_STAR_UPGRADE', this.onStarUpgrade);
    this.onNotify('WARRIOR_STAR_UPGRADE_VIEW_CLOSE', this.onStarResultClose);
    // His awakening has begun, or is complete.
    for (const change of ['AWAKEN_SWITCH', 'AWAKEN_MAX_VIEW_CLOSE'] as const)
      this.onNotify(change, () => view.awakenItemView.flash());
    this.onNotify('AWAKEN_LEVEL_UP', this.onAwakenLevelUp);
    this.onNotify('AWAKEN_STAGE_UP', this.onAwakenStageUp);
    this.onNotify('AWAKEN_RESET_ITEM', this.setAwakenResetItem);
    this.onNotify('REQUEST_REFUSED', ({ data }) => HELD_FOR.includes(data.method) && view.release());
  }

  override onRemove(): void {
    this.getService(SkillService).check();
    super.onRemove();
  }

  /** Nothing plays, and the next step can be paid. What lacks is shown with its sources. */
  private mayAsk(showTip: boolean): boolean {
    const { copyWarrior, step } = this.view;
    return !copyWarrior && !!step.costs && GameUtil.checkItemConsumeList(step.costs, showTip, true);
  }

  private onUpgrade(): void {
    const { view } = this;
    if (GameData.warriorData.addFlag(FLAG_TRIED_STARS)) this.getService(ProfileService).finishGuide(STAR_GUIDE, false);
    if (isOnPath(STAR_PATH)) GuideView.finishPathGuide();
    if (!this.mayAsk(false)) return;
    view.hold();
    this.service.starUpgrade(view.warrior.formId);
  }

  private onStarUpgrade({ data }: Notice<'WARRIOR_STAR_UPGRADE'>): void {
    const { view } = this;
    const { copyWarrior, warrior, starUpItemView } = view;
    if (!copyWarrior || data.templateId !== warrior.templateId) this.finishUpdate();
    else if (copyWarrior.getStar() === warrior.getStar()) {
      starUpItemView.advanceTo(warrior.getForm().starStep, () => this.finishUpdate());
    } else {
      loadScreenAhead(Object.assign(new StarUpUpgradeCmd(), { context: new StarUpContext(copyWarrior, warrior) }));
      starUpItemView.advanceTo(STEPS + 1, () => view.timerOnce(SHINE_MS, this, this.showStarResult));
    }
  }

  private showStarResult(): void {
    const { copyWarrior, warrior } = this.view;
    if (!copyWarrior) return;
    StarUpUpgradeCmd.start(new StarUpContext(copyWarrior, warrior));
  }

  /** One of the protagonist's skills grows with his stars. */
  private onStarResultClose(): void {
    const skill = GameData.majorSkillData.activeSkillMap[MajorSkillTemplate.getMajorSkillIdByStarUp()];
    this.finishUpdate();
    if (this.view.warrior.isMajor() && skill?.isMayLearn(true))
      this.getService(SkillService).upgradeSkill(skill.skillId, false);
  }

  private finishUpdate(): void {
    this.view.release();
    GuideView.check();
    this.getService(SkillService).check();
    this.getService(ProfileService).updateProfileFc();
  }

  private onAwakenUp(): void {
    if (this.mayAsk(true)) this.service.upgradeAwakenLevel(this.view.warrior.formId);
  }

  /** The player may have gone on to another hero. */
  private onAwakenLevelUp({ data: level }: Notice<'AWAKEN_LEVEL_UP'>): void {
    const { warrior, awakenItemView } = this.view;
    if (warrior.getForm().awakenLevel === level) awakenItemView.flyLight(level);
  }

  private onAwaken(): void {
    const { view } = this;
    if (this.mayAsk(true) && this.service.upgradeAwakenStage(view.warrior.formId)) view.hold();
  }

  private onAwakenStageUp(): void {
    const { view } = this;
    const { copyWarrior, warrior } = view;
    if (!copyWarrior || copyWarrior.getForm().awakenStage === warrior.getForm().awakenStage) {
      view.release();
      return;
    }
    const context = new StarUpContext(copyWarrior, warrior);
    loadScreenAhead(Object.assign(new AwakenUpgradeCmd(), { context }));
    view.awakenItemView.awakenAction(() => {
      view.release();
      AwakenUpgradeCmd.start(context);
    });
  }

  private setAwakenResetItem({ data: { warriorId, items } }: Notice<'AWAKEN_RESET_ITEM'>): void {
    const { warrior } = this.view;
    if (warrior.templateId === warriorId)
      WarriorAwakenResetCmd.start({ warrior, awardList: AwardItem.generate(items) });
  }
}
