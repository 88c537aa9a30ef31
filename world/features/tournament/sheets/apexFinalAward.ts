import { type RowOf, sheet } from '../../../game/sheet';

/** What a team gets for each round of the finals that it has won. */
export default sheet<RowOf<'apexFinalAward'>>(
  [1, 2, 3, 4, 5].map((id) => ({
    id,
    winAwardList: [
      { id: 10100056, num: 100 * id },
      { id: 10100001, num: 30 * id },
    ],
  })),
  { winAwardList: 'item' },
);
