import type { SkillSource } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { AwakenSkill } from '@/model/meta/warrior/AwakenSkill';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';

/** The category of the protagonist's plain attack. */
const PLAIN_ATTACK = 1;

/** What a form fights with, then its talents. A skill that has awakened takes the place of the one before it. */
export function skillsOf(form: WarriorFormState): SkillSource[] {
  const first = form.warrior.isMajor()
    ? majorAttack(form)
    : (awakened(form.awakenBearSkill) ?? form.getStarUpCommonSkill());
  const final = awakened(form.awakenFinalSkill) ?? form.getStarUpFinalSkill();
  return [first, final, ...form.starTalentList].filter(Boolean);
}

const awakened = (skill: AwakenSkill | null) => (skill?.isActive() ? skill : null);

/** The protagonist attacks with the skill that he has chosen, as it is in this form. */
function majorAttack(form: WarriorFormState): SkillSource {
  const chosen = GameData.majorSkillData.activeSkillList.find(
    (skill) => skill?.getMajorSkillTemplate()?.category === PLAIN_ATTACK,
  );
  if (!chosen) return null;
  const skillId = chosen.getMajorSkillTemplate().getSkillId(form.templateId);
  return (
    awakened(form.awakenBearSkill) ?? { getTemplate: () => GameConfig.getSkillTemplate(skillId), level: chosen.level }
  );
}
