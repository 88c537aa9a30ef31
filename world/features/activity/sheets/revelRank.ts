import { type RowOf, sheet } from '../../../game/sheet';
import { prizes, stages } from '../revelStages';

/** First and last place, jade, and how many times the stage's goods. */
const BANDS = [
  [1, 1, 2000, 5],
  [2, 2, 1200, 4],
  [3, 3, 1000, 4],
  [4, 10, 600, 3],
  [11, 20, 400, 2],
  [21, 50, 200, 1],
  [51, 100, 100, 1],
];

/** What the places of each stage's rank bring. */
export default sheet<RowOf<'revelRank'>>(
  stages.flatMap((stage) =>
    BANDS.map(([first, last, jade, times], i) => ({
      id: stage.id * 100 + i + 1,
      revel: stage.id,
      first,
      last,
      awards: prizes(jade, stage, times),
      ...(first === 1 && {
        extraAwards: [
          { id: 32200002, num: 1 },
          { id: 34000021, num: 3 },
        ],
      }),
    })),
  ),
  { revel: 'revel', awards: 'item', extraAwards: 'item' },
);
