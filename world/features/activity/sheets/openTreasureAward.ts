import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'openTreasureAward'>>(
  [
    {
      id: 1,
      awardItems: [
        { id: 10100001, num: 888 },
        { id: 34000021, num: 5 },
        { id: 32000003, num: 20 },
        { id: 10100011, num: 100_000 },
      ],
    },
  ],
  { awardItems: 'item' },
);
