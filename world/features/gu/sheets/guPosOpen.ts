import { type RowOf, sheet } from '../../../game/sheet';

/** What opens each slot in which a gu serves a hero. */
export default sheet<RowOf<'guPosOpen'>>(
  [
    { pos: 1, level: 30, star: 1 },
    { pos: 2, level: 45, star: 3 },
    { pos: 3, level: 60, star: 5 },
    { pos: 4, level: 70, star: 6 },
    { pos: 5, level: 80, star: 7 },
    { pos: 6, level: 90, star: 8 },
    { pos: 7, level: 100, star: 9 },
  ],
  {},
  ['pos'],
);
