import { type RowOf, sheet } from '../../../game/sheet';

/** Currencies of the shops, and what only they sell. */
export default sheet<RowOf<'item'>>([
  {
    id: 10100051,
    name: '武鬥令',
    color: 4,
    category: 101,
    icon: 'token+bolt',
    desc: '競技場中得來，可換夥伴碎片。',
    path: ['1#arenaTotal'],
  },
  {
    id: 10100053,
    name: '神樹葉',
    color: 4,
    category: 101,
    icon: 'herb',
    desc: '神樹落下的葉子，樹下的商人只認它。',
    path: ['1#yama'],
  },
  {
    id: 34500001,
    name: '霽雪裁',
    color: 5,
    category: 345,
    icon: 'silk',
    target: 1001,
    desc: '進階仙器【霽雪】的材料。{0}',
  },
]);
