import { type Goods, type RowOf, sheet } from '../../../game/sheet';

const goods = (id: number, num: number): Goods => ({ id, num });
const [ORE, JADE, COPPER, PICK, FORGE_STONE, FINE_STONE] = [
  210300001, 10100001, 10100011, 10300024, 32400011, 32400012,
];
const [RUN, DAY] = [1, 2];

const packs: RowOf<'shopItem'>[] = [
  { name: '開鋒小禮', limitBuy: 1, limitType: DAY, otherAwards: [goods(ORE, 10), goods(COPPER, 5000)] },
  {
    name: '礦工行囊',
    limitBuy: 2,
    limitType: DAY,
    consumeItem: goods(JADE, 60),
    otherAwards: [goods(PICK, 1), goods(ORE, 20)],
  },
  {
    name: '鐵匠行囊',
    limitBuy: 3,
    limitType: RUN,
    consumeItem: goods(JADE, 240),
    otherAwards: [goods(FORGE_STONE, 8), goods(ORE, 80)],
  },
  {
    name: '玄鐵小包',
    limitBuy: 1,
    limitType: DAY,
    payId: 2,
    otherAwards: [goods(ORE, 100), goods(JADE, 60), goods(COPPER, 20_000)],
  },
  {
    name: '玄鐵小匣',
    limitBuy: 3,
    limitType: RUN,
    payId: 5,
    otherAwards: [goods(ORE, 300), goods(FORGE_STONE, 10), goods(JADE, 300)],
  },
  {
    name: '玄鐵大匣',
    limitBuy: 3,
    limitType: RUN,
    payId: 8,
    otherAwards: [goods(ORE, 900), goods(FINE_STONE, 5), goods(JADE, 900)],
  },
  {
    name: '神匠寶匣',
    limitBuy: 1,
    limitType: RUN,
    payId: 7,
    otherAwards: [goods(ORE, 2000), goods(FINE_STONE, 12), goods(JADE, 2000)],
  },
];

/** The high pass, and the packs of the hunt: free, for jade, and for money. */
export default sheet<RowOf<'shopItem'>>([
  { id: 5201, name: '天級懸賞令', type: 1, payId: 8 },
  ...packs.map((pack, i) => ({ ...pack, id: 8601 + i, type: 1, subType: 151, order: i + 1 })),
]);
