import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const level = (id: number, score: number, num: number): RowOf<'rankGoal'> => ({
  id,
  rankId: 1,
  score,
  desc: `全服首位達到${score}級`,
  awards: [{ id: JADE, num }],
});
const power = (id: number, score: number, num: number): RowOf<'rankGoal'> => ({
  id,
  rankId: 3,
  score,
  desc: `全服首位戰力達到${score / 10_000}萬`,
  awards: [
    { id: JADE, num },
    { id: 32000001, num: 5 },
  ],
});

/** What the best of the server reach for everybody. */
export default sheet<RowOf<'rankGoal'>>(
  [
    level(101, 20, 20),
    level(102, 40, 30),
    level(103, 60, 50),
    level(104, 70, 80),
    level(105, 100, 100),
    power(301, 50_000, 20),
    power(302, 100_000, 30),
    power(303, 200_000, 50),
    power(304, 500_000, 80),
    power(305, 1_000_000, 100),
  ],
  { rankId: 'rank', awards: 'item' },
);
