import { COPPER } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import {
  fightingSkillOf,
  kindOf,
  type MajorSkill,
  majorForms,
  majorSkills,
  SKILL_PAGE,
  STAR_SKILL,
} from '../majorSkills';

const TOP = 5;
/** The star at which the protagonist begins. */
const FIRST_STAR = 3;

function levels({ id, category, from, star = 0, hide = false }: MajorSkill, formId = 0): RowOf<'majorSkill'>[] {
  return Array.from({ length: TOP + 1 }, (_, level) => {
    const row = { id, formId, level, skillId: fightingSkillOf(id, formId), type: kindOf(id), category, hide };
    if (id === STAR_SKILL) return { ...row, upByStarUp: true, starLimit: FIRST_STAR + level - 1 };
    if (!level) return row;
    const consume = [
      { id: SKILL_PAGE, num: 3 * level },
      { id: COPPER, num: 2000 * level },
    ];
    return {
      ...row,
      exp: 30 * level,
      levelLimit: from + 10 * (level - 1),
      starLimit: level > 3 ? level : star,
      consume,
    };
  });
}

/** The levels of the protagonist's skills. */
export default sheet<RowOf<'majorSkill'>>(
  majorSkills.flatMap((skill) =>
    skill.id === STAR_SKILL ? majorForms.flatMap(({ id }) => levels(skill, id)) : levels(skill),
  ),
  { skillId: 'skill', formId: 'warriorForm', consume: 'item' },
  ['id', 'formId', 'level'],
);
