import { type RowOf, sheet } from '../../../game/sheet';

const TOKEN = 32600001;
/** What each day brings beside the tokens; the same in all contests but for the last one. */
const days: [tokens: number, item: number, num: number][] = [
  [20, 10100001, 50],
  [20, 32000001, 5],
  [30, 32400011, 2],
  [30, 10300018, 20],
  [40, 32000002, 3],
  [40, 34700001, 1],
  [80, 10100001, 200],
];

export default sheet<RowOf<'contestDailyLogin'>>(
  [1, 2, 3].flatMap((type) =>
    days.map(([tokens, id, num], i) => ({
      id: type * 100 + i + 1,
      type,
      loginDay: i + 1,
      awards: [
        { id, num },
        { id: TOKEN, num: tokens },
      ],
    })),
  ),
  { awards: 'item' },
);
