import { type RowOf, sheet } from '../../../game/sheet';
import { copper, goods, jade, tokens } from '../goods';

export default sheet<RowOf<'lotteryRebate'>>(
  [
    { id: 1, num: 1, awardList: [copper(10_000), tokens(20)] },
    { id: 2, num: 10, awardList: [goods(32000002, 10), tokens(60)] },
    { id: 3, num: 30, awardList: [goods(34000020, 10), jade(100), tokens(100)] },
    { id: 4, num: 60, awardList: [goods(32400011, 10), goods(32000003, 5), tokens(160)] },
    { id: 5, num: 100, awardList: [goods(34000021, 8), jade(600), goods(32400012, 2), tokens(300)] },
  ],
  { awardList: 'item' },
);
