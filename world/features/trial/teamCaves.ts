/** The caves of 九幽魔窟 and their stages, from which all sheets about them follow. */
import type { Goods } from '../../game/sheet';
import type { Guard } from './guards';

const FIRST_POINT = 29_500_000;
const FIRST_SOUL = 39_800_000;
const [COPPER, EXPERIENCE] = [10100011, 10200001];
/** The quality of the soul equipment that each stage gives, and how many stand against the team there. */
const [COLORS, MEN] = [
  [4, 4, 5, 6],
  [3, 4, 5, 5],
];
const GOAL = '<#c>二十回合內<#n>擊敗所有妖物';
const EVERY_DAY = [1, 2, 3, 4, 5, 6, 7];

/** A cave gives pieces of one set, the one with its own number. */
export const caves = [
  {
    id: 1,
    name: '蝕骨妖窟',
    openDay: EVERY_DAY,
    soul: '焚城殘魂',
    levels: [30, 42, 54, 70],
    guards: [
      ['食腐妖', 410103],
      ['裂石妖', 410107],
      ['赤焰妖', 410105],
      ['蝕骨妖王', 410109],
    ],
  },
  {
    id: 2,
    name: '玄冥寒潭',
    openDay: [1, 3, 5, 7],
    soul: '枯榮殘魂',
    levels: [32, 44, 56, 66],
    guards: [
      ['潭底蛟', 420102],
      ['噬月蛟', 420105],
      ['覆浪蛟', 420107],
      ['玄冥蛟皇', 420105],
    ],
  },
  {
    id: 3,
    name: '幽羅鬼市',
    openDay: [2, 4, 6],
    soul: '逐月殘魂',
    levels: [34, 46, 58, 68],
    guards: [
      ['提燈鬼', 440102],
      ['索命鬼', 440104],
      ['無面鬼', 440106],
      ['幽羅鬼君', 440104],
    ],
  },
] satisfies { guards: [name: string, figure: number][]; [more: string]: unknown }[];

/** An item that stands for all pieces of a set in one quality. */
export const soulOf = (cave: number, color: number) => FIRST_SOUL + 10 * cave + color;

export interface Stage {
  id: number;
  cave: number;
  /** The stage before it; 0: none. */
  pre: number;
  /** Of who may go there, and of what waits there. */
  level: number;
  color: number;
  guard: Guard;
}

export const stages: Stage[] = caves.flatMap(({ id: cave, levels, guards }) =>
  levels.map((level, i) => {
    const id = 4 * (cave - 1) + i + 1;
    const [name, figure] = guards[i];
    const guard = {
      point: FIRST_POINT + id,
      name: String(name),
      figure: Number(figure),
      level,
      men: MEN[i],
      goal: GOAL,
    };
    return { id, cave, level, guard, pre: i && id - 1, color: COLORS[i] };
  }),
);

export const stageOf = (id: number) => stages.find((stage) => stage.id === id);

/** What a victory brings beside the pieces. */
export const purseOf = ({ level }: Stage): Goods[] => [
  { id: COPPER, num: 300 * level },
  { id: EXPERIENCE, num: 40 * level },
];

/** One of the four pieces. */
export const pieceOf = ({ cave, color }: Stage, slot: number) => (1501 + slot) * 100_000 + 10 * cave + color;
