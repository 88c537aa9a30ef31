import { EXPERIENCE } from '@/conf/goods';
import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { SkillService } from '@/model/service/common/warrior/SkillService';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import { GUIDE_RAISE, type MajorSkillInfoView } from './MajorSkillInfoView';

const MAJOR_FRAGMENT = 70300001;

export class MajorSkillInfoViewMediator extends AbstractPopupMediator<MajorSkillInfoView> {
  override hideNavigator = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.learnBtn.on('click', this, this.learnSkill);
    view.upgradeBtn.on('click', this, this.upgradeSkill);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MAJOR_SKILL_LEARN_SUCC', this.learnSkillSucc);
    this.onNotify('MAJOR_SKILL_UPGRADE_SUCC', () => TipsView.showTextTweenEffect('upgrade_succ'));
  }

  private learnSkill(): void {
    if (!this.mayGoOn()) return;
    this.getService(SkillService).learnSkill(this.view.skill.skillId);
    this.getService(ProfileService).finishGuide(GUIDE_RAISE);
  }

  private upgradeSkill(): void {
    if (!this.mayGoOn()) return;
    this.getService(SkillService).upgradeSkill(this.view.skill.skillId, true);
    this.getService(ProfileService).finishGuide(GUIDE_RAISE);
  }

  /** Tells of the first thing that lacks for the next level, or leads to it. */
  private mayGoOn(): boolean {
    const { skill } = this.view;
    const next = skill.getNextLevelTemplate();
    if (!next) return false;
    if (skill.exp < skill.getMajorSkillTemplate().exp) {
      TipsView.showAlert(
        skill.isActiveSkill() ? '熟練度不足，戰鬥中使用該技能並獲勝可獲取' : '熟練度不足，戰鬥中攜帶該技能並獲勝可獲取',
      );
    } else if (GameData.profile.level < next.levelLimit) ItemPathCmd.start(EXPERIENCE);
    else if (GameData.warriorData.getMajorWarrior().getStar() < next.starLimit) ItemPathCmd.start(MAJOR_FRAGMENT);
    else return skill.isMayLearn(true);
    return false;
  }

  /** Another one may have been asked for before. */
  private learnSkillSucc({ data: skillId }: Notice<'MAJOR_SKILL_LEARN_SUCC'>): void {
    if (skillId === this.view.skill.skillId) this.closeHandler();
    TipsView.showTextTweenEffect('learn_succ');
  }
}
