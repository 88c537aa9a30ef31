import { type RowOf, sheet } from '../../../game/sheet';
import { forms } from '../heroes';

const HIGHEST = 10;

/** Steps of each form's entry in the handbook. */
export default sheet<RowOf<'warriorPhoto'>>(
  forms.flatMap(({ id, color }) =>
    Array.from({ length: HIGHEST + 1 }, (_, order) => ({ formId: id, order, color, hp: 20 * color, att: 2 * color })),
  ),
  { formId: 'warriorForm' },
  ['formId', 'order'],
);
