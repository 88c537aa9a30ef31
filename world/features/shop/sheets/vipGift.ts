import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

/** Packs for VIP levels: the first kind is paid with goods, the second is free or paid with money. */
export default sheet<RowOf<'vipGift'>>(
  [
    { id: 1, type: 1, needLevel: 0, awards: [{ id: 32000001, num: 10 }] },
    {
      id: 2,
      type: 1,
      needLevel: 2,
      consumeItem: { id: JADE, num: 100 },
      awards: [
        { id: 32000002, num: 20 },
        { id: 32400011, num: 2 },
        { id: 10100011, num: 20_000 },
      ],
    },
    {
      id: 3,
      type: 1,
      needLevel: 5,
      consumeItem: { id: JADE, num: 300 },
      awards: [
        { id: 34000022, num: 5 },
        { id: 32400011, num: 5 },
        { id: 32000003, num: 3 },
      ],
    },
    { id: 4, type: 2, needLevel: 4, awards: [{ id: 32000003, num: 5 }] },
    { id: 5, type: 2, needLevel: 4, shopId: 9001, awards: [{ id: 34000021, num: 3 }] },
    {
      id: 6,
      type: 1,
      needLevel: 8,
      consumeItem: { id: JADE, num: 880 },
      awards: [
        { id: 32400012, num: 10 },
        { id: 34000021, num: 2 },
        { id: 34000023, num: 5 },
      ],
    },
  ],
  { consumeItem: 'item', awards: 'item', shopId: 'shopItem' },
);
