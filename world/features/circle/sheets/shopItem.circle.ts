import { type RowOf, sheet } from '../../../game/sheet';
import { copper, goods, jade, tokens } from '../goods';

const pack = (row: RowOf<'shopItem'>): RowOf<'shopItem'> => ({ type: 1, subType: 152, ...row });

/** The packs of the circle: free, for goods, and for money. */
export default sheet<RowOf<'shopItem'>>([
  pack({ id: 8501, name: '隨手小禮', order: 1, limitBuy: 1, limitType: 2, otherAwards: [tokens(10), copper(5000)] }),
  pack({
    id: 8502,
    name: '四時錢袋',
    order: 2,
    limitBuy: 5,
    limitType: 2,
    consumeItem: jade(60),
    otherAwards: [tokens(60), copper(10_000)],
  }),
  pack({
    id: 8503,
    name: '修行禮包',
    order: 3,
    limitBuy: 3,
    limitType: 1,
    consumeItem: jade(240),
    otherAwards: [goods(10300047, 2), goods(34000020, 5), tokens(80)],
  }),
  pack({
    id: 8504,
    name: '四時小包',
    order: 4,
    limitBuy: 1,
    limitType: 2,
    payId: 2,
    otherAwards: [tokens(120), jade(60), copper(20_000)],
  }),
  pack({
    id: 8505,
    name: '四時小匣',
    order: 5,
    limitBuy: 3,
    limitType: 1,
    payId: 5,
    otherAwards: [goods(34000021, 3), tokens(300), jade(300)],
  }),
  pack({
    id: 8506,
    name: '四時大匣',
    order: 6,
    limitBuy: 3,
    limitType: 1,
    payId: 8,
    otherAwards: [goods(32400012, 3), goods(34000021, 6), tokens(900), jade(900)],
  }),
  pack({
    id: 8507,
    name: '乾坤寶匣',
    order: 7,
    limitBuy: 1,
    limitType: 1,
    payId: 7,
    otherAwards: [goods(35000102, 2), goods(32400012, 6), tokens(2000), jade(2000)],
  }),
  // Below, what a pack brings besides its own: the player chooses, or the team's packs tell.
  { id: 8511, name: '隨心小盒', type: 1, order: 511, payId: 2, otherAwards: [tokens(60), copper(20_000)] },
  { id: 8512, name: '隨心寶盒', type: 1, order: 512, payId: 5, otherAwards: [tokens(200), jade(300)] },
  { id: 8513, name: '隨心大匣', type: 1, order: 513, payId: 8, otherAwards: [tokens(600), jade(980)] },
  { id: 8521, name: '同心小包', type: 1, order: 521, payId: 2 },
  { id: 8522, name: '同心大包', type: 1, order: 522, payId: 5 },
  { id: 8531, name: '四時鑰匙匣', type: 1, order: 531, payId: 5 },
  { id: 8532, name: '四時鑰匙箱', type: 1, order: 532, payId: 8 },
  { id: 8541, name: '尋古行囊', type: 1, order: 541, payId: 5 },
  { id: 8542, name: '尋古大箱', type: 1, order: 542, payId: 8 },
  { id: 8551, name: '翻樓寶匣', type: 1, order: 551, payId: 5 },
  { id: 8552, name: '翻樓大箱', type: 1, order: 552, payId: 8 },
]);
