import { type RowOf, sheet } from '../../../game/sheet';

/** From which level on a formation holds so many warriors. */
export default sheet<RowOf<'formationNum'>>(
  [
    { level: 1, num: 2 },
    { level: 3, num: 3 },
    { level: 8, num: 4 },
    { level: 15, num: 5 },
    { level: 30, num: 6 },
  ],
  {},
  ['level'],
);
