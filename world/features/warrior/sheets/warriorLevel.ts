import { type RowOf, sheet } from '../../../game/sheet';

const HIGHEST = 200;

/** Experience from each level to the next. A level of the protagonist also brings stamina; its limit is the same at all. */
export default sheet<RowOf<'warriorLevel'>>(
  Array.from({ length: HIGHEST }, (_, i) => {
    const level = i + 1;
    return {
      id: level,
      exp: 40 * level + 4 * level * level,
      majorExp: 60 * level + 8 * level * level,
      strengthen: level > 1 ? 10 : 0,
      strengthenMax: 120,
    };
  }),
);
