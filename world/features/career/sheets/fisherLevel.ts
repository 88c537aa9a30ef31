import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, COPPER, LEAF] = [10100001, 10100011, 10300018];

const level = (
  level: number,
  exp: number,
  fishExp: number,
  title: number,
  more: RowOf<'fisherLevel'> = {},
): RowOf<'fisherLevel'> => ({ level, exp, fishExp, title, ...more });

const awards = (jade: number) => [
  { id: JADE, num: jade },
  { id: COPPER, num: jade * 100 },
  { id: LEAF, num: 10 },
];

export default sheet<RowOf<'fisherLevel'>>(
  [
    level(1, 60, 12, 1),
    level(2, 120, 14, 1, { awards: awards(30) }),
    level(3, 200, 16, 2, { skillId: 1 }),
    level(4, 300, 18, 2, { awards: awards(50) }),
    level(5, 420, 20, 3),
    level(6, 560, 23, 3, { skillId: 2, awards: awards(80) }),
    level(7, 720, 26, 4),
    level(8, 900, 30, 4, { awards: awards(120) }),
    level(9, 1100, 34, 5),
    level(10, 1320, 40, 5, { awards: awards(200) }),
  ],
  { skillId: 'fisherSkill', awards: 'item' },
  ['level'],
);
