import { type RowOf, sheet } from '../../../game/sheet';

/** What payments of one day bring. */
export default sheet<RowOf<'todayFirstRecharge'>>(
  [
    {
      id: 1,
      grade: 30,
      awards: [
        { id: 33200002, num: 5 },
        { id: 32000002, num: 10 },
        { id: 10100011, num: 20_000 },
      ],
    },
    {
      id: 2,
      grade: 150,
      awards: [
        { id: 33200003, num: 2 },
        { id: 32400011, num: 5 },
        { id: 32000003, num: 3 },
        { id: 10100011, num: 60_000 },
      ],
    },
    {
      id: 3,
      grade: 490,
      awards: [
        { id: 35000102, num: 2 },
        { id: 33200003, num: 5 },
        { id: 32400012, num: 3 },
        { id: 34000021, num: 2 },
        { id: 10100011, num: 200_000 },
      ],
    },
  ],
  { awards: 'item' },
);
