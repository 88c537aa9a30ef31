import { type RowOf, sheet } from '../../../game/sheet';
import { forms } from '../heroes';

const AWAKENING = 34000021;
const LEVELS = 10;

/** The fires of each stage of awakening. */
export default sheet<RowOf<'warriorAwakenLevel'>>(
  forms
    .filter(({ color }) => color > 4)
    .flatMap(({ id, magic }) =>
      Array.from({ length: 3 * LEVELS }, (_, i) => {
        const stage = Math.floor(i / LEVELS) + 1;
        return {
          formId: id,
          stage,
          level: (i % LEVELS) + 1,
          consumes: [{ id: AWAKENING, num: 5 * stage }],
          hp: 200 * stage,
          [magic ? 'magAtt' : 'phyAtt']: 20 * stage,
        };
      }),
    ),
  { formId: 'warriorForm', consumes: 'item' },
  ['formId', 'stage', 'level'],
);
