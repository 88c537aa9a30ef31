import { type RowOf, sheet } from '../../../game/sheet';

/** The boxes of the first level. With each further one they ask for more and hold more. */
const boxes: [score: number, id: number, num: number][] = [
  [20, 10100011, 5000],
  [50, 10100061, 100],
  [100, 10300012, 1],
  [160, 10100001, 30],
];

export default sheet<RowOf<'clanDonateScore'>>(
  [1, 2, 3, 4, 5, 6].flatMap((level) =>
    boxes.map(([score, id, num], i) => ({
      level,
      awardLevel: i + 1,
      score: (score * (level + 1)) / 2,
      awards: [{ id, num: Math.floor((num * (level + 1)) / 2) }],
    })),
  ),
  { awards: 'item' },
  ['level', 'awardLevel'],
);
