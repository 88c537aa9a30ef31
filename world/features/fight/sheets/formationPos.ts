import { type RowOf, sheet } from '../../../game/sheet';

/** The nine cells of a formation and the level that opens each. */
export default sheet<RowOf<'formationPos'>>(
  [
    { pos: 0, levelReq: 1 },
    { pos: 1, levelReq: 1 },
    { pos: 2, levelReq: 1 },
    { pos: 3, levelReq: 3 },
    { pos: 4, levelReq: 1 },
    { pos: 5, levelReq: 3 },
    { pos: 6, levelReq: 8 },
    { pos: 7, levelReq: 8 },
    { pos: 8, levelReq: 15 },
  ],
  {},
  ['pos'],
);
