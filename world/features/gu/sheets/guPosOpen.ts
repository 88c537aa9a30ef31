import { type RowOf, sheet } from '../../../game/sheet';

/** What opens each slot in which a hero links a gu. */
export default sheet<RowOf<'guPosOpen'>>(
  [
    { pos: 1, level: 30, star: 1 },
    { pos: 2, level: 45, star: 4 },
    { pos: 3, level: 60, star: 6 },
  ],
  {},
  ['pos'],
);
