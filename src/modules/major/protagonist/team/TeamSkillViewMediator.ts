import type { TeamSkill } from '@/model/meta/warrior/TeamSkill';
import { TeamSkillContext } from '@/model/meta/warrior/TeamSkillContext';
import { AbstractPopupMediator } from '@/view';
import { TeamSkillInfoCmd } from '../../commands';
import type { TeamSkillView } from './TeamSkillView';

export class TeamSkillViewMediator extends AbstractPopupMediator<TeamSkillView> {
  override onRegister(): void {
    this.view.on('TEAM_SKILL_CLICK', this, (skill: TeamSkill) => TeamSkillInfoCmd.start(new TeamSkillContext(skill)));
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('TEAM_SKILL_FRESH', () => this.view.onUpdate());
  }
}
