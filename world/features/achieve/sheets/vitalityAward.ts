import { type RowOf, sheet } from '../../../game/sheet';

/** What the points of the day (2) and of the week (3) bring. */
export default sheet<RowOf<'vitalityAward'>>(
  [
    { id: 1, type: 2, needNum: 25, items: [{ id: 10100011, num: 500 }] },
    { id: 2, type: 2, needNum: 50, items: [{ id: 32000001, num: 2 }] },
    { id: 3, type: 2, needNum: 75, items: [{ id: 34000020, num: 3 }] },
    { id: 4, type: 2, needNum: 100, items: [{ id: 10100001, num: 30 }] },
    { id: 5, type: 2, needNum: 125, items: [{ id: 32000002, num: 3 }] },
    { id: 6, type: 2, needNum: 150, items: [{ id: 34000022, num: 1 }] },
    { id: 11, type: 3, needNum: 50, items: [{ id: 32000002, num: 2 }] },
    { id: 12, type: 3, needNum: 100, items: [{ id: 10100001, num: 100 }] },
    { id: 13, type: 3, needNum: 150, items: [{ id: 32000003, num: 2 }] },
    { id: 14, type: 3, needNum: 250, items: [{ id: 34000021, num: 1 }] },
  ],
  { items: 'item' },
);
