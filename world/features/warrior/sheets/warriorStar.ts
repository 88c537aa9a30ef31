import { COPPER } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { finalSkillOf, forms, fragmentOf, type HeroForm, PROTAGONIST } from '../heroes';
import { BASE_SKILL } from '../majorSkills';

const HIGHEST = 10;
const STAR_SAND = 34000020;
/** Stars that bring a talent, and which. */
const TALENTS: Record<number, number> = { 3: 2001, 5: 2002, 7: 2003, 9: 2004 };

function stars(form: HeroForm): RowOf<'warriorStar'>[] {
  const first = Math.max(1, form.color - 2);
  return Array.from({ length: HIGHEST - first + 1 }, (_, i) => {
    const star = first + i;
    const size = star * form.color;
    return {
      formId: form.id,
      star,
      consumeList: i
        ? [
            { id: fragmentOf(form), num: 10 * star },
            { id: COPPER, num: 1000 * star },
          ]
        : [],
      stepConsumeList: [{ id: STAR_SAND, num: star }],
      commonSkillId: form.warriorId === PROTAGONIST ? BASE_SKILL : form.magic ? 1002 : 1001,
      finalSkillId: finalSkillOf(form.id),
      activationSkillId: TALENTS[star] ?? 0,
      hp: 60 * size,
      [form.magic ? 'magAtt' : 'phyAtt']: 6 * size,
      phyDef: 3 * size,
      magDef: 3 * size,
      agi: size,
    };
  });
}

/** The stars of every form. */
export default sheet<RowOf<'warriorStar'>>(
  forms.flatMap(stars),
  {
    formId: 'warriorForm',
    consumeList: 'item',
    stepConsumeList: 'item',
    commonSkillId: 'skill',
    finalSkillId: 'skill',
    activationSkillId: 'skill',
  },
  ['formId', 'star'],
);
