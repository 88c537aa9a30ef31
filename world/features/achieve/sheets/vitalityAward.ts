import { type RowOf, sheet } from '../../../game/sheet';

/** What the points of the day (2) and of the week (3) bring. */
export default sheet<RowOf<'vitalityAward'>>(
  [
    { id: 1, type: 2, needNum: 25, items: [{ id: 10100011, num: 500 }] },
    { id: 2, type: 2, needNum: 50, items: [{ id: 32000001, num: 2 }] },
    { id: 3, type: 2, needNum: 100, items: [{ id: 10100001, num: 30 }] },
    { id: 11, type: 3, needNum: 50, items: [{ id: 32000002, num: 2 }] },
    { id: 12, type: 3, needNum: 100, items: [{ id: 10100001, num: 100 }] },
  ],
  { items: 'item' },
);
