import { GuideView, TipsView } from '@/core/ui';
import type { TeamSkillContext } from '@/model/meta/warrior/TeamSkillContext';
import { SkillService } from '@/model/service/common/warrior/SkillService';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractFullPopupMediator } from '@/view';
import { TeamSkillNextLevelCmd } from '../../commands';
import type { TeamSkillInfoView } from './TeamSkillInfoView';

export class TeamSkillInfoViewMediator extends AbstractFullPopupMediator<TeamSkillInfoView> {
  /** It would lie on the groups. */
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('SELECT_GROUP', this, (num: number) => view.onSelectGroup(num));
    view.on('GESTURE_SLID', this, () => GuideView.check());
    view.upgradeBtn.on('click', this, this.onUpgrade);
    view.nextLevelBtn.on('click', this, () => TeamSkillNextLevelCmd.start(view.skill));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('TEAM_SKILL_LEARN_SUCC', () => TipsView.showTextTweenEffect('active_succ'));
    this.onNotify('TEAM_SKILL_UPGRADE_SUCC', () => TipsView.showTextTweenEffect('upgrade_succ'));
  }

  override onStartAgain({ teamSkill, selectGroup }: TeamSkillContext): void {
    this.view.setData(teamSkill, selectGroup);
  }

  private onUpgrade(): void {
    const { skill, selectGroup, conditionData } = this.view;
    const unmet = conditionData.find(({ isEnough }) => !isEnough);
    const service = this.getService(SkillService);
    if (unmet) {
      TipsView.showAlert(unmet.notEnoughStr);
      if (unmet.itemId) ItemPathCmd.start(unmet.itemId);
    } else if (skill.isLearn()) service.upgradeTeamSkill(skill.skillId, selectGroup);
    else service.learnTeamSkill(skill.skillId, selectGroup);
  }
}
