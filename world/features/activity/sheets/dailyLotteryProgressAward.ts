import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'dailyLotteryProgressAward'>>(
  [
    { id: 1, progress: 3, award: { id: 10100001, num: 100 } },
    { id: 2, progress: 5, award: { id: 33200003, num: 1 } },
    { id: 3, progress: 7, award: { id: 34000021, num: 2 } },
  ],
  { award: 'item' },
);
