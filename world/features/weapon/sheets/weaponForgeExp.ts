import { type RowOf, sheet } from '../../../game/sheet';

/** What the smith learns from one weapon. */
export default sheet<RowOf<'weaponForgeExp'>>(
  [
    { type: 1, color: 3, exp: 10 },
    { type: 1, color: 4, exp: 20 },
    { type: 1, color: 5, exp: 40 },
    { type: 2, color: 4, exp: 30 },
    { type: 2, color: 5, exp: 60 },
  ],
  {},
  ['type', 'color'],
);
