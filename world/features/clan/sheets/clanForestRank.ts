import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, MERIT, FOOD, SWEETS] = [10100001, 10100061, 34100105, 34100104];

/** From the best place to the worst one of each span. */
export default sheet<RowOf<'clanForestRank'>>(
  [
    [1, 1],
    [2, 2],
    [3, 3],
    [4, 10],
    [11, 30],
  ].map(([ceil, floor], i) => ({
    id: i + 1,
    ceil,
    floor,
    awards: [
      { id: JADE, num: 100 - 20 * i },
      { id: MERIT, num: 500 - 80 * i },
      { id: FOOD, num: 10 - 2 * i },
      ...(i < 3 ? [{ id: SWEETS, num: 3 - i }] : []),
    ],
  })),
  { awards: 'item' },
);
