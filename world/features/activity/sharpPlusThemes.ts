// What the event of the server's score is made of. The sheets and the rules read it.
import { COPPER, JADE } from '@/conf/goods';
import type { Goods } from '../../game/sheet';

export const SCORE = 10200015;
/** What quests, the boss and payments bring for the exchange. */
export const [IRON, SAND, OIL] = [32400031, 32400032, 32400033];

const one = (id: number, num = 1): Goods => ({ id, num });

export const themes = [
  {
    id: 1,
    typePosList: [
      { type: 1, x: 34, y: 0 },
      { type: 2, x: 376, y: 0 },
      { type: 3, x: 34, y: 146 },
      { type: 4, x: 376, y: 146 },
      { type: 5, x: 205, y: 292 },
    ],
    shareAwards: [one(JADE, 20), one(SAND, 2)],
  },
];

const tiers = (first: number, single: boolean, scores: number[], factor: number) =>
  scores.map((score, i) => ({
    id: first + i,
    single,
    score,
    awards: [one(JADE, factor * (i + 1)), one([IRON, SAND, OIL][i % 3], i + 1), one(COPPER, 10_000 * (i + 1))],
  }));

export const totalAwards = tiers(1, false, [10_000, 30_000, 60_000, 100_000, 160_000, 240_000, 350_000], 30);
export const singleAwards = tiers(101, true, [100, 300, 800, 1500, 3000], 20);

export const seals = [50, 80, 120, 200].map((score, i) => ({ id: i + 1, consume: 20 * (i + 1), score }));

export const shares = [1, 3, 5].map((count, i) => ({
  id: i + 1,
  count,
  awards: [one(JADE, 20 * (i + 1)), one(OIL, i + 1)],
}));

export const exchanges = [
  { id: 1, award: one(JADE, 200), consumeList: [one(IRON, 10), one(SAND, 10), one(OIL, 5)], limitNum: 2 },
  { id: 2, award: one(32400012, 5), consumeList: [one(IRON, 8), one(OIL, 3)], limitNum: 5 },
  { id: 3, award: one(34000020, 20), consumeList: [one(SAND, 6), one(OIL, 2)], limitNum: 5 },
  { id: 4, award: one(32400011, 10), consumeList: [one(IRON, 5)], limitNum: 10 },
  { id: 5, award: one(COPPER, 50_000), consumeList: [one(SAND, 3)], limitNum: 10 },
];

/** They take turns by the day. Their ids are the points at which they are fought. */
export const bosses = [
  { id: 25000001, assets: 410109, elementType: 1, formation: '前排宜置堅守之士', skills: [25001, 25002, 25003] },
  {
    id: 25000002,
    assets: 410104,
    elementType: 2,
    formation: '後排宜留治療之士',
    skills: [25001, 25002, 25003, 25004, 25005, 25006, 25007],
  },
];
/** More than anybody can do in one fight. */
export const BOSS_LIFE = 3_000_000;

export const bossAwards = bosses.flatMap(({ id: boss }, turn) =>
  [20_000, 50_000, 100_000, 300_000, 800_000].map((hurt, i) => ({
    id: 10 * turn + i + 1,
    boss,
    power: i + 1,
    hurt,
    awards: [one(SCORE, 20 * (i + 1)), one([IRON, SAND, OIL][i % 3], 2 + i), one(JADE, 10 * (i + 1))],
  })),
);
