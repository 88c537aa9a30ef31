import { GameConfig } from '@/conf/GameConfig';
import { costs } from '@/conf/Sheet';
import { Template } from '@/conf/Template';

/** A level of a skill that only the protagonist learns. Level 0 is the skill before it is learnt. */
export class MajorSkillTemplate extends Template {
  static readonly TYPE_ACTIVE = 1;
  static readonly TYPE_PASSIVE = 2;
  /** The server teaches it. */
  static readonly CATEGORY_TAUGHT = 2;
  /** The player learns it when he likes. */
  static readonly CATEGORY_STUDIED = 3;

  id = 0;
  /** 0: in every form that has no row of its own. */
  formId = 0;
  level = 0;
  /** The row of the sheet of skills that he fights with. */
  skillId = 0;
  type = 0;
  category = 0;
  /** Stands on its button in a fight. */
  label = '';
  /** It isn't listed until it can be learnt. */
  hide = false;
  /** It rises with his stars. */
  upByStarUp = false;
  /** The proficiency that leads out of this level. */
  exp = 0;
  /** What it takes to reach this level. */
  levelLimit = 0;
  starLimit = 0;
  consume = costs();

  /** Which of the protagonist's skills a fighting skill is, in one of his forms. */
  static getMajorSkillBySkillId(skillId: number, formId: number): MajorSkillTemplate | null {
    const list = GameConfig.getGroup('majorSkill', 'skillId', skillId);
    return list.find((one) => one.formId === formId) ?? list.find((one) => !one.formId) ?? null;
  }

  /** The skill that grows with the protagonist's stars. */
  static getMajorSkillIdByStarUp(): number {
    return GameConfig.getSheetList('majorSkill', 'id').find((one) => one.upByStarUp)?.id ?? 0;
  }

  /** The skill that he fights with at this level in another of his forms. */
  getSkillId(formId: number): number {
    return (GameConfig.getMajorSkillTemplate(this.id, formId, this.level) ?? this).skillId;
  }
}
