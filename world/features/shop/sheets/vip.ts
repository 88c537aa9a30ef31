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
  [2119, 3, 2],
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

/** The server is younger than this. */
const LATE = { level: HIGHEST, openDay: 365 };

/** The counters that the texts tell of. */
const told: Record<number, string> = {
  2000: '體力',
  2001: '競技場挑戰',
  2002: '活力',
  2003: '大賽釣魚',
  2007: '盟戰進攻',
};

function privileges(level: number): [isNew: boolean, text: string][] {
  const counts = purchases
    .filter(([id, base, step]) => told[id] && base + Math.floor(level / step) > 0)
    .map(([id, base, step]): [boolean, string] => [
      level > 0 && level % step === 0,
      `每日可購買${told[id]}<#g>${base + Math.floor(level / step)}<#n>次`,
    ]);
  return [
    ...counts,
    [level > 0, `每日跨服發言<#g>${10 + 5 * level}<#n>次`],
    [level > 0 && level % 3 === 0, `迷宮行商可刷新貨物<#g>${1 + Math.floor(level / 3)}<#n>次`],
  ];
}

const linesOf = (level: number, areNew: boolean) =>
  privileges(level)
    .flatMap(([isNew, text]) => (isNew === areNew ? text : []))
    .join('\n');

const SHOWPIECES = [32000001, 32000002, 32400011, 34000022, 32000003, 32400012, 34000021, 34000023];
/** The level whose awards are too many for their line. */
const RICH = 5;

const awardsOf = (level: number) => [
  ...Array.from({ length: level === RICH ? 5 : 1 }, (_, i) => ({
    id: SHOWPIECES[(level + i) % SHOWPIECES.length],
    num: 2 + level,
  })),
  { id: 10100001, num: 50 * level || 20 },
];

export default sheet<RowOf<'vip'>>(
  Array.from({ length: HIGHEST + 1 }, (_, level) => ({
    id: level,
    name: `貴賓${level}`,
    exp: level && FIRST * level * (level + 1) * level,
    showMax: Math.min(HIGHEST, Math.max(6, level + 4)),
    openDay: level === LATE.level ? LATE.openDay : 0,
    newDesc: linesOf(level, true),
    desc: linesOf(level, false),
    awardList: awardsOf(level),
    areaChat: 10 + 5 * level,
    fortuneCount: 1 + Math.floor(level / 4),
    mazeShopCount: 1 + Math.floor(level / 3),
    devilMirageBuyCount: Math.floor(level / 3),
    buyCounts: Object.fromEntries(purchases.map(([id, base, step]) => [id, base + Math.floor(level / step)])),
  })),
  { awardList: 'item', buyCounts: ({ buyCounts }) => [['cd', Object.keys(buyCounts!).map(Number)]] },
);
