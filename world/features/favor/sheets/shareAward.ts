import { type RowOf, sheet } from '../../../game/sheet';

/** 1: players who joined, 2: their combat power, 3: their level, 4: what they have paid. */
export default sheet<RowOf<'shareAward'>>(
  [
    { id: 1, type: 1, need: 1, playerNum: 1, awards: [{ id: 10100001, num: 50 }] },
    { id: 2, type: 1, need: 3, playerNum: 1, awards: [{ id: 10100001, num: 150 }] },
    { id: 3, type: 2, need: 50_000, playerNum: 5, awards: [{ id: 32000002, num: 10 }] },
    { id: 4, type: 3, need: 30, playerNum: 5, awards: [{ id: 32000003, num: 2 }] },
    { id: 5, type: 4, need: 100, playerNum: 5, awards: [{ id: 34000021, num: 1 }] },
  ],
  { awards: 'item' },
);
