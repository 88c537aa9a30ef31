import { type RowOf, sheet } from '../../../game/sheet';

const FARM_COIN = 10100028;

/** The farmer's level that each plot needs, and what it costs. Everybody begins with the first two. */
const plots = [
  [1, 0],
  [1, 0],
  [2, 50],
  [3, 120],
  [4, 240],
  [5, 400],
  [6, 640],
  [8, 1000],
  [10, 1600],
];

export default sheet<RowOf<'farmLand'>>(
  plots.map(([level, num], i) => ({ id: i + 1, level, consume: num ? [{ id: FARM_COIN, num }] : [] })),
  { consume: 'item' },
);
