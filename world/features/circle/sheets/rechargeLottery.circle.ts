import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';

const HORN = 29012;
const GRAND_PRIZES = 2;

/** Two grand prizes and eight others to a board; the boards take turns. */
const boards: [id: number, num: number][][] = [
  [
    [34000021, 15],
    [cardOf(227), 1],
    [34600001, 60],
    [10100011, 40_000],
    [32000003, 6],
    [10100001, 180],
    [32400011, 12],
    [34000014, 2],
    [32000002, 20],
    [34000020, 2],
  ],
  [
    [10100001, 3200],
    [140100001, 1],
    [34600001, 120],
    [10100011, 60_000],
    [32000003, 10],
    [34000014, 4],
    [33600005, 20],
    [34000023, 20],
    [34500001, 2],
    [32400012, 10],
  ],
];

export default sheet<RowOf<'rechargeLottery'>>(
  boards.flatMap((prizes, board) =>
    prizes.map(([id, num], i) => ({
      id: 1000 + (board + 1) * 100 + i + 1,
      activity: 3039,
      award: { id, num },
      ...(i < GRAND_PRIZES && { hornId: HORN }),
    })),
  ),
);
