import { type RowOf, sheet } from '../../../game/sheet';

const HIGHEST = 15;
/** Experience of the first level; each further one takes more than the one before. */
const FIRST = 60;

/** What can be bought more often with each level: counter → uses at level 0, and levels that add one. */
const purchases: [counter: number, base: number, step: number][] = [
  [2000, 3, 1],
  [2001, 2, 2],
  [2002, 2, 2],
  [2003, 1, 3],
  [2004, 1, 3],
  [2007, 0, 3],
  [2008, 1, 3],
  [2041, 0, 4],
  [2051, 1, 3],
  [2061, 0, 3],
  [2062, 1, 3],
  [2081, 1, 2],
  [2082, 1, 2],
  [2091, 0, 3],
  [2092, 0, 4],
  [2095, 1, 3],
  [2101, 0, 3],
  [2111, 1, 2],
  [2114, 0, 3],
  [2130, 0, 3],
  [2142, 1, 3],
  [2153, 0, 4],
  [2154, 0, 4],
  [2165, 1, 3],
  [2172, 1, 3],
  [2179, 0, 3],
  [2181, 1, 2],
  [2190, 0, 3],
];

export default sheet<RowOf<'vip'>>(
  Array.from({ length: HIGHEST + 1 }, (_, level) => ({
    id: level,
    name: `貴賓${level}`,
    exp: level && FIRST * level * (level + 1) * level,
    awardList: level ? [{ id: 10100001, num: 50 * level }] : [],
    areaChat: 10 + 5 * level,
    fortuneCount: 1 + Math.floor(level / 4),
    mazeShopCount: 1 + Math.floor(level / 3),
    buyCounts: Object.fromEntries(purchases.map(([id, base, step]) => [id, base + Math.floor(level / step)])),
  })),
  { awardList: 'item', buyCounts: ({ buyCounts }) => [['cd', Object.keys(buyCounts!).map(Number)]] },
);
