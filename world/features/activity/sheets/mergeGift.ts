import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, PILL, ORE, SCROLL] = [10100001, 32000003, 32400011, 34000022];
const goods = (...list: [id: number, num: number][]) => list.map(([id, num]) => ({ id, num }));

/** Three packs, and one more for whoever has bought them all. */
export default sheet<RowOf<'mergeGift'>>(
  [
    { id: 1, batch: 1, picId: 1, rebateRatio: 100, award: goods([JADE, 100], [PILL, 5]), assets: 110102 },
    {
      id: 2,
      batch: 1,
      picId: 2,
      rebateRatio: 500,
      shopId: 8711,
      assets: 110107,
      award: goods([JADE, 750], [SCROLL, 2], [ORE, 10]),
    },
    {
      id: 3,
      batch: 1,
      picId: 3,
      rebateRatio: 800,
      shopId: 8712,
      assets: 110104,
      award: goods([JADE, 2450], [SCROLL, 6], [ORE, 30], [PILL, 30]),
    },
    {
      id: 4,
      batch: 2,
      picId: 4,
      rebateRatio: 1200,
      shopId: 8713,
      assets: 110110,
      award: goods([JADE, 4950], [SCROLL, 15], [34000021, 10]),
    },
  ],
  { award: 'item', shopId: 'shopItem' },
);
