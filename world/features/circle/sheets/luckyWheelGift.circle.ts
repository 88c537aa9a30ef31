import { type RowOf, sheet } from '../../../game/sheet';
import { copper, goods, jade, tokens } from '../goods';

const keys = (num: number) => goods(34000014, num);

export default sheet<RowOf<'luckyWheelGift'>>(
  [
    { id: 101, desc: '四時見面禮', award: [keys(1), copper(5000)], limitNum: 1 },
    { id: 102, desc: '鑰匙一串', award: [keys(5)], consume: jade(280), limitNum: 10 },
    { id: 103, desc: '四時鑰匙匣', award: [keys(10), tokens(100)], shopId: 8531, limitNum: 5 },
    { id: 104, desc: '四時鑰匙箱', award: [keys(50), tokens(600), jade(600)], shopId: 8532, limitNum: 3 },
  ].map((row) => ({ ...row, activity: 3038 })),
);
