import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'zeroGift'>>(
  [
    { id: 1, awards: [{ id: 32000001, num: 20 }] },
    { id: 2, buyDiamond: 100, awards: [{ id: 32000002, num: 20 }] },
    { id: 3, buyDiamond: 500, awards: [{ id: 34000022, num: 5 }] },
  ],
  { awards: 'item' },
);
