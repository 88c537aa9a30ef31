import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';

/** A level of a skill that only the protagonist learns. */
export class MajorSkillTemplate extends Template {
  id = 0;
  skillId = 0;
  formId = 0;
  level = 0;
  /** 1 active, 2 passive. */
  type = 0;
  category = 0;
  label = '';
  hide = false;
  exp = 0;
  levelLimit = 0;
  starLimit = 0;
  starUp = false;
  consume: ConsumeItem[] = [];

  /** What a skill is in one form of the protagonist. */
  static getMajorSkillBySkillId(skillId: number, formId: number): MajorSkillTemplate | null {
    const list = GameConfig.getGroup('majorSkill', 'skillId', skillId);
    return list.find((one) => one.formId === formId) ?? list.find((one) => !one.formId) ?? null;
  }

  /** The skill that grows with the protagonist's stars. */
  static getMajorSkillIdByStarUp(): number {
    return GameConfig.getSheetList('majorSkill', 'id').find((one) => one.starUp)?.skillId ?? 0;
  }
}
