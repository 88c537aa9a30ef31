/*
 * Makes a row for each gu, mutation and talent, with its limits and the MARROW that the next
 * talent costs; the last talent has no cost.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { kinds, MARROW, MUTATIONS, TALENTS } from '../kinds';

const NAMES = ['初醒', '通靈', '化境'];

/** The most that washing reaches with each talent. One of a mutated gu reaches a quarter more. */
export default sheet<RowOf<'guTalent'>>(
  kinds.flatMap(({ id, color, gains: [att, phyDef, magDef, hp] }) =>
    MUTATIONS.flatMap((type) =>
      TALENTS.map((level) => {
        // With color 5 at talent 3 this is 3 * 1.75 = 5.25, or 6.5625 when mutated. Color 2 would
        // give 0.
        const worth = (color - 2) * (1 + level / 4) * (type === 2 ? 1.25 : 1);
        return {
          guId: id,
          level,
          type,
          name: (type === 2 ? '異變·' : '') + NAMES[level - 1],
          att: Math.round(90 * worth * att),
          hp: Math.round(1500 * worth * hp),
          phyDef: Math.round(50 * worth * phyDef),
          magDef: Math.round(50 * worth * magDef),
          ...(level < TALENTS.length && { consumes: [{ id: MARROW, num: 10 * level }] }),
        };
      }),
    ),
  ),
  { guId: 'gu', consumes: 'item' },
  ['guId', 'level', 'type'],
);
