import { type RowOf, sheet } from '../../../game/sheet';

const MUSIC = 106;

/** Boards of four columns. The third one leaves the pace to the player. */
export default sheet<RowOf<'notWhite'>>(
  [5, 5, 5, 6, 7].map((initSpeed, i) => ({ id: 1001 + i, lineNum: 4, isAuto: i !== 2, initSpeed, sound: MUSIC })),
  { sound: 'sound' },
);
