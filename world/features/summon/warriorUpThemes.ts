// The limited hero events: one theme each, around one or two heroes.

import { JADE } from '@/conf/goods';
import type { Goods } from '../../game/sheet';
import { cardOf } from '../warrior/heroes';

export const [SUMMON, LOGIN, QUESTS, BOSS, SHOP, STARS] = [1, 2, 3, 4, 5, 6];

export const themes = [
  {
    id: 1,
    name: '墨海玄機',
    sign: 'inkstone',
    feature: 5012,
    activity: 3006,
    rank: 3201,
    heroes: [221, 230],
    ticket: 32400021,
    currency: 10100057,
    freeCd: 2191,
    countCd: 2192,
    entries: [SUMMON, LOGIN, QUESTS, BOSS, SHOP, STARS],
  },
  {
    id: 2,
    name: '霽山飛雪',
    sign: 'snow',
    feature: 5014,
    activity: 3007,
    rank: 3202,
    heroes: [231],
    ticket: 32400022,
    currency: 10100058,
    freeCd: 2193,
    countCd: 2194,
    entries: [SUMMON, LOGIN, SHOP],
  },
];

export type Theme = (typeof themes)[number];

/** The featured heroes, by their cards. */
export const lotteryInfos = themes.flatMap(({ id: type, heroes }) =>
  heroes.map((hero, i) => ({ id: type * 10 + i + 1, type, itemId: cardOf(hero) })),
);

export const BOSS_FIGHTS = 2195;
export const PASS_EXPERIENCE = 10200024;
/** The constants from 6201 on: experience of a level, levels, jade for one, and how many the high pass brings. */
export const pass = { need: 100, levels: 60, price: 20, jump: 10 };

/** The featured hero comes with this draw at the latest. */
export const SURE = 60;

const [COPPER, STAMINA] = [10100011, 30200001];
const [STONE, HIGH_STONE, STAR_SAND, SEAL, PEARL] = [32400011, 32400012, 34000020, 34000021, 34000023];
const one = (id: number, num = 1): Goods => ({ id, num });

export const logins = themes.flatMap(({ id, ticket }) =>
  [
    [one(ticket, 2), one(JADE, 100)],
    [one(STAR_SAND, 10), one(COPPER, 50_000)],
    [one(ticket, 3), one(STONE, 10)],
    [one(SEAL, 2), one(JADE, 150)],
    [one(ticket, 5), one(HIGH_STONE, 5)],
    [one(PEARL, 10), one(COPPER, 100_000)],
    [one(ticket, 10), one(JADE, 300)],
  ].map((awardItems, i) => ({ id: id * 100 + i + 1, type: id, days: i + 1, awardItems })),
);

const GRAND = 10;

export const passLevels = Array.from({ length: pass.levels }, (_, i) => {
  const level = i + 1;
  const isGrand = level % GRAND === 0;
  const [{ ticket, currency }] = themes;
  const common = [one(COPPER, 20_000 + 1000 * level), one(STONE, 5), one(STAR_SAND, 4), one(currency, 10)];
  return {
    id: 1000 + level,
    type: 1,
    level,
    baseAward: [isGrand ? one(ticket, 2) : common[i % common.length]],
    highAward: isGrand ? [one(ticket, 5), one(SEAL, 3)] : [one(JADE, 40 + level), common[(i + 1) % common.length]],
  };
});

/** The award, its costs in that order, how often it can be had, and whether it has a red dot. */
const exchange = (award: Goods, consumeList: Goods[], limitNum: number, showRed = false) => ({
  award,
  consumeList,
  limitNum,
  showRed,
});

export const exchanges = themes.flatMap(({ id, currency, ticket, heroes }) =>
  [
    exchange(one(cardOf(heroes[0])), [one(currency, 600)], 1, true),
    exchange(one(ticket), [one(currency, 20)], 20, true),
    exchange(one(SEAL, 2), [one(currency, 40)], 10),
    exchange(one(STAR_SAND, 10), [one(currency, 30)], 10),
    exchange(one(PEARL, 10), [one(currency, 60), one(STONE, 10), one(COPPER, 50_000)], 5),
    exchange(one(HIGH_STONE, 2), [one(currency, 25)], 20),
  ].map((row, i) => ({ id: id * 100 + i + 1, type: id, ...row })),
);

/** Free, for goods, and for money: then the shop's good has the awards. */
export const gifts = themes.flatMap(({ id, ticket, currency }) => {
  const rows: {
    desc: string;
    award?: Goods[];
    consume?: Goods;
    payId?: number;
    limitNum: number;
    daily?: boolean;
  }[] = [
    { desc: '每日小禮', award: [one(ticket), one(COPPER, 20_000)], limitNum: 1, daily: true },
    { desc: '召喚禮包', award: [one(ticket, 5), one(STONE, 10)], consume: one(JADE, 980), limitNum: 5 },
    { desc: '升星禮包', award: [one(STAR_SAND, 30), one(ticket, 2)], consume: one(JADE, 680), limitNum: 3 },
    { desc: '信物禮包', award: [one(currency, 60), one(STAMINA, 2)], consume: one(JADE, 480), limitNum: 5 },
    { desc: '初遇禮包', award: [one(ticket, 10), one(currency, 80), one(JADE, 300)], payId: 2, limitNum: 2 },
    { desc: '同行禮包', award: [one(ticket, 30), one(currency, 200), one(SEAL, 10)], payId: 4, limitNum: 2 },
    { desc: '知交禮包', award: [one(ticket, 80), one(currency, 500), one(PEARL, 60)], payId: 6, limitNum: 1 },
  ];
  return rows.map((row, i) => ({
    id: id * 100 + i + 1,
    type: id,
    order: i + 1,
    ...row,
    shopId: row.payId ? 9700 + id * 10 + i : 0,
  }));
});

/** Steps of the partner whom the player has chosen: stars, and a stage of his awakening. Each has a part that is paid. */
export const starGifts = [2, 3, 4, 5, 6, 1].map((value, i) => ({
  id: 101 + i,
  type: 1,
  star: i < 5,
  awaken: i === 5,
  value,
  shopId: 9751 + i,
  awards: [one(STAR_SAND, 10 + 5 * i)],
  payAwards: [one(SEAL, 3 + i), one(PEARL, 10 + 5 * i), one(JADE, 300 + 100 * i)],
  payId: [2, 4, 5, 6, 8, 7][i],
}));

export const HIGH_PASS = 9741;

/** They take turns, day by day. */
export const bosses = [
  { id: 1, type: 1, pointId: 24000001, skills: [24001, 24002, 24003] },
  { id: 2, type: 1, pointId: 24000002, skills: [24004, 24005, 24006] },
];
/** More than anybody can do in one fight. */
export const BOSS_LIFE = 3_000_000;

export const hurtAwards = [10_000, 100_000, 300_000, 600_000, 1_000_000, 2_500_000].map((hurt, i) => ({
  id: i + 1,
  type: 1,
  hurt,
  awards: [one(COPPER, 20_000 * (i + 1)), one(themes[0].currency, 5 * (i + 1)), ...(i > 1 ? [one(JADE, 20 * i)] : [])],
}));

export const rankAwards = (
  [
    [1, 1, 100, 10],
    [2, 2, 80, 8],
    [3, 3, 60, 6],
    [4, 10, 40, 4],
    [11, 50, 20, 2],
    [51, -1, 10, 1],
  ] as const
).map(([first, last, tokens, tickets], i) => ({
  id: i + 1,
  type: 1,
  rank: [first, last],
  awards: [one(themes[0].ticket, tickets), one(themes[0].currency, tokens), one(JADE, tokens * 5)],
}));

/** Who fights against the boss for the player. The first one must be protected. */
export const lent = [
  ['遠來的客人', 110110],
  ['特訓·墨君', 110124],
  ['特訓·玄機', 110138],
  ['特訓·朱砂', 110130],
  ['特訓·千山', 110128],
  ['特訓·停雲', 110131],
  ['特訓·蓮生', 110135],
  ['特訓·紅線', 110136],
].map(([name, assets], i) => ({ id: 2411 + i, name: String(name), assets: Number(assets) }));
