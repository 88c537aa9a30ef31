import { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { MajorSkillTemplate } from '@/conf/warrior/MajorSkillTemplate';
import { StarUpSkill } from '@/model/meta/warrior/StarUpSkill';
import { GameResource } from '@/utils/GameResource';
import { ABOVE } from '../tooltip/Tooltip';
import { SkillView } from './SkillView';

/** A skill of a form. One that is still locked is grey, and says what brings it. */
export class EquipViewSkill extends SkillView {
  override showLockText = true;
  override showLevel = true;
  override showType = true;
  override tooltipLayout = ABOVE;

  protected override get lockText(): string {
    const { skill } = this;
    if (!(skill instanceof StarUpSkill)) return super.lockText;
    const { templateId, form } = skill;
    const star = SkillTemplate.getStarTemplateBySkill(form.templateId, templateId)?.star;
    if (!star) return super.lockText;
    const isOfStory =
      skill.getTemplate().isMorale() &&
      MajorSkillTemplate.getMajorSkillBySkillId(templateId, form.templateId)?.upByStarUp;
    return isOfStory ? '主線解鎖' : GameResource.fill('{0}星解鎖', star);
  }
}
