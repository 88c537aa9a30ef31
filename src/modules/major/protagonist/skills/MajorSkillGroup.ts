import { MajorSkillTemplate } from '@/conf/warrior/MajorSkillTemplate';
import { GameData } from '@/model/meta/GameData';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import type { MajorSkillTitle } from '@/model/meta/warrior/MajorSkillTitle';

/** Plain blows, those that take morale, and help. */
const ACTIVE_SKILL_TYPE = [11, 16, 12];
const PASSIVE_TYPE_ARRAY = [21];

/** The skills of one type that the tab lists. All passive ones stand together. */
export class MajorSkillGroup {
  readonly skillList: MajorSkill[];

  static allOf(title: MajorSkillTitle): MajorSkillGroup[] {
    const types = title.type === MajorSkillTemplate.TYPE_ACTIVE ? ACTIVE_SKILL_TYPE : PASSIVE_TYPE_ARRAY;
    return types.map((type) => new MajorSkillGroup(type, title));
  }

  constructor(
    readonly type: number,
    title: MajorSkillTitle,
  ) {
    this.skillList = GameData.majorSkillData
      .getSkillListByType(title.type)
      .filter((skill) => isListed(skill) && (!skill.isActiveSkill() || skill.getTemplate().type === type));
  }
}

/** Of what he hasn't learnt, only what he can study. */
function isListed(skill: MajorSkill): boolean {
  const { category, hide } = skill.getMajorSkillTemplate();
  return skill.isLearn() || (category === MajorSkillTemplate.CATEGORY_STUDIED && (!hide || skill.isMayLearn()));
}
