import { type RowOf, sheet } from '../../../game/sheet';
import { finalSkillOf, forms } from '../heroes';

const HIGHEST = 5;
const AWAKENING = 34000021;

/** Skills that awaken with a form, by their levels. */
export default sheet<RowOf<'warriorAwakenSkill'>>(
  forms
    .filter(({ color }) => color > 4)
    .flatMap(({ id }) => [finalSkillOf(id) + 1, finalSkillOf(id) + 2])
    .flatMap((skillId) =>
      Array.from({ length: HIGHEST }, (_, i) => ({
        id: skillId,
        level: i + 1,
        skillId,
        consumes: [{ id: AWAKENING, num: 10 * (i + 1) }],
      })),
    ),
  { skillId: 'skill', consumes: 'item' },
  ['id', 'level'],
);
