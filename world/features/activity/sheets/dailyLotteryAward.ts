import { type RowOf, sheet } from '../../../game/sheet';

/** Item and count, clockwise from the upper left corner. The first is the grand prize. */
const boards: [openDays: number[], prizes: [id: number, num: number][]][] = [
  [
    [1, 7],
    [
      ...([
        [34000021, 1],
        [10100011, 5000],
        [32000002, 5],
        [33200002, 1],
      ] as [number, number][]),
      ...([
        [10100001, 50],
        [32000001, 20],
        [32400011, 1],
        [10100011, 10_000],
      ] as [number, number][]),
      ...([
        [35000101, 1],
        [32000002, 10],
        [33200002, 2],
        [10100011, 8000],
      ] as [number, number][]),
      ...([
        [10100001, 100],
        [32000003, 1],
        [34000001, 5],
        [33200004, 1],
      ] as [number, number][]),
    ],
  ],
  [
    [8, -1],
    [
      ...([
        [34000021, 2],
        [10100011, 20_000],
        [32000003, 2],
        [33200002, 3],
      ] as [number, number][]),
      ...([
        [10100001, 100],
        [32000002, 10],
        [32400011, 2],
        [10100011, 30_000],
      ] as [number, number][]),
      ...([
        [35000102, 1],
        [34000022, 1],
        [33200003, 1],
        [10100011, 25_000],
      ] as [number, number][]),
      ...([
        [10100001, 200],
        [32400012, 1],
        [35000101, 2],
        [33200004, 2],
      ] as [number, number][]),
    ],
  ],
];

/** The prizes of the daily wheel, for young servers and for older ones. */
export default sheet<RowOf<'dailyLotteryAward'>>(
  boards.flatMap(([openDays, prizes], board) =>
    prizes.map(([id, num], i) => ({ id: 100 * (board + 1) + i + 1, openDays, pos: i + 1, award: { id, num } })),
  ),
  { award: 'item' },
);
