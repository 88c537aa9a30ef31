import { type RowOf, sheet } from '../../../game/sheet';
import { copper, goods, jade, tokens } from '../goods';

export default sheet<RowOf<'dailyQuestionGift'>>(
  [
    { id: 1, needQuestion: 1, awardList: [tokens(30), copper(10_000)] },
    { id: 2, needQuestion: 3, awardList: [goods(32000002, 10), tokens(40)] },
    { id: 3, needQuestion: 7, awardList: [jade(150), tokens(60)] },
    { id: 4, needQuestion: 12, awardList: [goods(34000021, 3), jade(200), tokens(100)] },
  ],
  { awardList: 'item' },
);
