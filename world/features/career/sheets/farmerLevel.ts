import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, COPPER, LEAF] = [10100001, 10100011, 10300018];

const level = (level: number, exp: number, title: number, jade = 0): RowOf<'farmerLevel'> => ({
  level,
  exp,
  title,
  ...(jade && {
    awards: [
      { id: JADE, num: jade },
      { id: COPPER, num: jade * 100 },
      { id: LEAF, num: 10 },
    ],
  }),
});

export default sheet<RowOf<'farmerLevel'>>(
  [
    level(1, 60, 1),
    level(2, 120, 1, 30),
    level(3, 200, 2),
    level(4, 300, 2, 50),
    level(5, 420, 3),
    level(6, 560, 3, 80),
    level(7, 720, 4),
    level(8, 900, 4, 120),
    level(9, 1100, 5),
    level(10, 1320, 5, 200),
  ],
  { awards: 'item' },
  ['level'],
);
