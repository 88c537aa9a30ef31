import { type RowOf, sheet } from '../../../game/sheet';
import { copper, goods, jade } from '../goods';

const picks = (num: number) => goods(33200011, num);

/** The packs with pickaxes for the dig. */
export default sheet<RowOf<'luckyWheelGift'>>(
  [
    { id: 201, desc: '入坑小禮', award: [picks(2), copper(5000)], limitNum: 1 },
    { id: 202, desc: '鎬子一捆', award: [picks(5)], consume: jade(260), limitNum: 10 },
    { id: 203, desc: '尋古行囊', award: [picks(12), jade(100)], shopId: 8541, limitNum: 5 },
    { id: 204, desc: '尋古大箱', award: [picks(60), jade(800), goods(32000003, 10)], shopId: 8542, limitNum: 3 },
  ].map((row) => ({ ...row, activity: 3004 })),
);
