import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, COPPER, LEAF] = [10100001, 10100011, 10300018];

const level = (
  level: number,
  exp: number,
  huntExp: number,
  title: number,
  more: RowOf<'hunterLevel'> = {},
): RowOf<'hunterLevel'> => ({ level, exp, huntExp, title, ...more });

const awards = (jade: number) => [
  { id: JADE, num: jade },
  { id: COPPER, num: jade * 100 },
  { id: LEAF, num: 10 },
];

export default sheet<RowOf<'hunterLevel'>>(
  [
    level(1, 60, 24, 1),
    level(2, 120, 28, 1, { skillId: 1, awards: awards(30) }),
    level(3, 200, 32, 2, { skillId: 2 }),
    level(4, 300, 36, 2, { skillId: 3, awards: awards(50) }),
    level(5, 420, 40, 3, { skillId: 4 }),
    level(6, 560, 46, 3, { skillId: 5, awards: awards(80) }),
    level(7, 720, 52, 4, { skillId: 6 }),
    level(8, 900, 60, 4, { awards: awards(120) }),
    level(9, 1100, 68, 5),
    level(10, 1320, 80, 5, { awards: awards(200) }),
  ],
  { skillId: 'hunterSkill', awards: 'item' },
  ['level'],
);
