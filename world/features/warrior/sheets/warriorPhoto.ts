import { type RowOf, sheet } from '../../../game/sheet';
import { forms } from '../heroes';

const HIGHEST = 10;

const gains = (color: number) => ({ hp: 20 * color, phyAtt: 2 * color, magAtt: 2 * color, agi: color });

/** Steps of each form's entry in the handbook. Unlocking it is the first. */
export default sheet<RowOf<'warriorPhoto'>>(
  forms.flatMap(({ id, color }) =>
    Array.from({ length: HIGHEST + 1 }, (_, order) => ({ formId: id, order, color, ...(order > 0 && gains(color)) })),
  ),
  { formId: 'warriorForm' },
  ['formId', 'order'],
);
