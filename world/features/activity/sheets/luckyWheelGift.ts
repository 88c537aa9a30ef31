import { type RowOf, sheet } from '../../../game/sheet';

const [KEY, JADE, PILL] = [34000008, 10100001, 32000003];

const keys = (num: number, ...more: { id: number; num: number }[]) => [{ id: KEY, num }, ...more];

export default sheet<RowOf<'luckyWheelGift'>>(
  [
    { id: 1, desc: '見面禮', award: keys(1), limitNum: 1 },
    { id: 2, desc: '鑰匙一串', award: keys(5), consume: { id: JADE, num: 300 }, limitNum: 10 },
    { id: 3, desc: '鑰匙小匣', award: keys(10, { id: JADE, num: 100 }), shopId: 8401, limitNum: 5 },
    {
      id: 4,
      desc: '鑰匙大匣',
      award: keys(50, { id: JADE, num: 900 }, { id: PILL, num: 10 }),
      shopId: 8402,
      limitNum: 3,
    },
  ].map((row) => ({ ...row, activity: 3025 })),
  { award: 'item', consume: 'item', shopId: 'shopItem', activity: 'activity' },
);
