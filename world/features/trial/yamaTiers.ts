/** The sacred tree: its tiers with their guards, and the bosses who come at the week's end. */
import type { Goods } from '../../game/sheet';
import type { Guard } from './guards';

const FIRST_POINT = 29_300_000;
const SEGMENT = 20;
const SEGMENTS = 2;
const [JADE, COPPER, TREE_LEAF, STONE] = [10100001, 10100011, 10100053, 32400011];
/** The lowest guards of each segment flee from whoever has grown. */
const WEAK = 5;
const FIRST_POWER = [
  { weak: 4000, strong: 56_000 },
  { weak: 24_000, strong: 88_000 },
];

type Sentry = [name: string, figure: number];

const sentries: Sentry[][] = [
  [
    ['結露蛛精', 430102],
    ['纏根藤怪', 420102],
    ['守葉童子', 440102],
    ['苔背熊', 410107],
    ['噬花蟲母', 430106],
  ],
  [
    ['金葉武僧', 440104],
    ['雷擊木魈', 440106],
    ['盤枝古蟒', 420109],
    ['鎮雲石猿', 410109],
    ['摘星老叟', 440108],
  ],
];

export interface YamaTierRow {
  tier: number;
  /** Its segment. */
  stage: number;
  /** Of the guard and his men together. */
  power: number;
  guard: Guard;
  pointAwards: Goods[];
  dailyAwards: Goods[];
}

export const yamaTiers = Array.from({ length: SEGMENTS * SEGMENT }, (_, i): YamaTierRow => {
  const tier = i + 1;
  const [segment, place] = [Math.floor(i / SEGMENT), i % SEGMENT];
  const { weak, strong } = FIRST_POWER[segment];
  const power = place < WEAK ? weak + 1500 * place : strong + 2400 * (place - WEAK);
  const [name, figure] = sentries[segment][place % sentries[segment].length];
  const isGreat = tier % 10 === 0;
  return {
    tier,
    stage: segment + 1,
    power,
    guard: { point: FIRST_POINT + tier, name, figure, level: 30 + tier, men: Math.min(3, Math.floor(place / 5)) },
    pointAwards: [
      { id: TREE_LEAF, num: 10 + 2 * tier },
      { id: COPPER, num: 1000 * tier },
      ...(isGreat ? [{ id: JADE, num: 10 * tier }] : []),
    ],
    dailyAwards: [
      { id: TREE_LEAF, num: 40 + 5 * tier },
      { id: JADE, num: 20 + 2 * tier },
      { id: STONE, num: 1 + Math.floor(tier / 5) },
    ],
  };
});

export const yamaTierOf = (tier: number): YamaTierRow | undefined => yamaTiers[tier - 1];

export const BOSS_RANK = 54;
const [WEAKENS, POISONS, GROWS] = [7701, 7702, 7703];

export const bossSkills = [
  { id: WEAKENS, name: '蝕根', icon: '7701', desc: '每回合使一名敵人的<#o>攻擊<#n>降低20%。' },
  { id: POISONS, name: '腐葉', icon: '7702', desc: '落葉帶毒，敵人每回合損失3%<#o>生命<#n>。' },
  { id: GROWS, name: '纏生', icon: '7703', desc: '戰鬥越久，造成的<#o>傷害<#n>越高。' },
];

export const yamaBosses = [
  { stage: 1, pointId: 39000001, rankType: BOSS_RANK, skills: [WEAKENS, POISONS], life: 40_000_000, power: 260_000 },
  { stage: 2, pointId: 39000002, rankType: BOSS_RANK, skills: [POISONS, GROWS], life: 90_000_000, power: 320_000 },
];

/** Shares of a boss's life that bring an award. */
const SHARES = [0.02, 0.05, 0.1, 0.2, 0.35, 0.5, 0.75];

export const hurtAwards = yamaBosses.flatMap(({ stage, life }) =>
  SHARES.map((share, i) => ({
    id: 100 * stage + i + 1,
    stage,
    power: i + 1,
    hurt: life * share,
    awards: [
      { id: TREE_LEAF, num: 60 * stage * (i + 1) },
      { id: COPPER, num: 10_000 * stage * (i + 1) },
      ...(i > 2 ? [{ id: JADE, num: 50 * i }] : []),
    ],
  })),
);

/** The last place of each band; the others follow without an end. */
const BANDS = [1, 2, 3, 10, 20, 50, -1];

export const bossRankAwards = yamaBosses.flatMap(({ stage }) =>
  BANDS.map((ceil, i) => ({
    id: 100 * stage + i + 1,
    stage,
    floor: (BANDS[i - 1] ?? 0) + 1,
    ceil,
    awards: [
      { id: JADE, num: 100 * stage * (BANDS.length - i) },
      { id: TREE_LEAF, num: 200 * stage * (BANDS.length - i) },
      ...(i < 4 ? [{ id: STONE, num: 10 * (4 - i) }] : []),
      ...(i < 2 ? [{ id: 34000020, num: 5 * (2 - i) }] : []),
      ...(i < 1 ? [{ id: 32400013, num: 5 }] : []),
    ],
  })),
);
