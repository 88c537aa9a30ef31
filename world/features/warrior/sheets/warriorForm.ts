import { type RowOf, sheet } from '../../../game/sheet';
import { finalSkillOf, formCardOf, forms, fragmentOf, type HeroForm, isFirstForm } from '../heroes';

/** Main attributes at level 1, and what each level adds. Better qualities have more of all, each role of its own. */
function mainAttributes({ color, role, magic }: HeroForm) {
  const at = (share: number) => {
    const first = Math.round(share * (6 + 2 * color));
    return [first, Math.round(share * (10 + 3 * color)) / 10];
  };
  const [striker, guard] = [role === 1, role === 2];
  return {
    wu: at(magic ? 0.4 : striker ? 1.5 : 1),
    ling: at(magic ? (striker ? 1.5 : 1.2) : 0.4),
    su: at(striker ? 1.2 : 0.9),
    fang: at(guard ? 1.6 : 0.9),
    yun: at(role === 3 ? 1.3 : 0.8),
  };
}

/** Every hero in each of his forms. */
export default sheet<RowOf<'warriorForm'>>(
  forms.map((form) => ({
    id: form.id,
    warriorId: form.warriorId,
    name: form.name,
    type: form.role,
    elementType: form.element,
    unit: form.race,
    typeIcon: String(form.role),
    fragment: fragmentOf(form),
    card: isFirstForm(form.id) ? 0 : formCardOf(form.id),
    initColor: form.color,
    initStar: Math.max(1, form.color - 2),
    initGrade: form.color > 5 ? 1 : 0,
    actualAssets: form.assets,
    ...(form.color > 3 && { train: true, trainEffect: `train_hit_${form.element}` }),
    magic: form.magic,
    talentSkills: [1, 2, 3, 4].map((place) => 3000 + 10 * form.role + place),
    awakenSkills: form.color > 4 ? [finalSkillOf(form.id) + 1, finalSkillOf(form.id) + 2] : [],
    ...mainAttributes(form),
  })),
  {
    warriorId: 'warrior',
    elementType: 'warriorElement',
    fragment: 'item',
    card: 'item',
    actualAssets: 'assets',
    talentSkills: 'skill',
    awakenSkills: 'warriorAwakenSkill',
  },
);
