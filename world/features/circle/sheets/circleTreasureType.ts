import { type RowOf, sheet } from '../../../game/sheet';
import { copper, goods, jade, tokens } from '../goods';

export default sheet<RowOf<'circleTreasureType'>>(
  [
    { type: 1, name: '舊瓦罐', radius: 150, awardItems: [copper(20_000), tokens(15)] },
    { type: 2, name: '鐵皮箱', radius: 140, awardItems: [jade(80), goods(32000003, 2)] },
    { type: 3, name: '描金匣', radius: 130, awardItems: [goods(34000021, 1), jade(60), tokens(40)] },
  ],
  { awardItems: 'item' },
  ['type'],
);
