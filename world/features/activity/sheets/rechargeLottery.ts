import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';

const HORN = 29011;

/** Two grand prizes and eight others to a board; the boards take turns. */
const boards: [id: number, num: number][][] = [
  [
    [cardOf(227), 1],
    [140100001, 1],
    [10100011, 30_000],
    [32000003, 5],
    [34000023, 10],
    [10100001, 200],
    [32400011, 10],
    [34000022, 3],
    [32000002, 20],
    [32400012, 5],
  ],
  [
    [10100001, 3888],
    [34000021, 20],
    [10100011, 60_000],
    [34000020, 3],
    [32000003, 10],
    [10100001, 300],
    [33600005, 20],
    [34000023, 20],
    [34500001, 2],
    [32400012, 10],
  ],
];
export const GRAND_PRIZES = 2;

export default sheet<RowOf<'rechargeLottery'>>(
  boards.flatMap((prizes, board) =>
    prizes.map(([id, num], i) => ({
      id: (board + 1) * 100 + i + 1,
      activity: 3013,
      award: { id, num },
      ...(i < GRAND_PRIZES && { hornId: HORN }),
    })),
  ),
  { award: 'item', hornId: 'horn', activity: 'activity' },
);
