import { type RowOf, sheet } from '../../../game/sheet';

/** A week of supplies. */
export default sheet<RowOf<'supplyGift'>>(
  [1, 2, 3, 4, 5, 6, 7].map((day) => ({ id: day, day, award: { id: 10100001, num: 20 + 10 * day } })),
  { award: 'item' },
);
