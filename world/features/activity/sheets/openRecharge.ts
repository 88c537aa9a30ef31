import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, PILL, ORE] = [10100001, 32000003, 32400011];

/** Two awards a day for what was paid on it. */
export default sheet<RowOf<'openRecharge'>>(
  [1, 2, 3, 4, 5, 6, 7].flatMap((day) => [
    {
      id: day * 10 + 1,
      day,
      needMoney: 30,
      awards: [
        { id: JADE, num: 50 + 10 * day },
        { id: PILL, num: 2 },
        { id: 10100144, num: 3 },
      ],
    },
    {
      id: day * 10 + 2,
      day,
      needMoney: 150,
      awards: [
        { id: JADE, num: 200 + 20 * day },
        { id: ORE, num: 5 },
        { id: 34000022, num: 1 },
      ],
    },
  ]),
  { awards: 'item' },
);
