import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'carrySword'>>(
  [1, 2, 3].map((stage) => ({ stage, days: [3 * stage - 2, 3 * stage] })),
  {},
  ['stage'],
);
