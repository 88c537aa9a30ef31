/** The floors of the gu tower, from which all sheets about them follow. */
import type { Goods } from '../../game/sheet';
import type { Guard } from './guards';
import { warriorsOf } from './swordStages';

/**
 * Keepers to a floor. The ids are counted with it, so a floor with more or fewer keepers would
 * make ids overlap or leave gaps, and guPointOf would give the wrong point.
 */
const POINTS = 5;
const FIRST_POINT = 29_100_000;
const [JADE, COPPER, STONE] = [10100001, 10100011, 32400011];
const ALL_CELLS = [0, 1, 2, 3, 4, 5, 6, 7, 8];
const STARS = ['獲得<#o>勝利<#n>', '<#o>5回合<#n>內獲勝', '沒有夥伴<#o>倒下<#n>'];

type Keeper = [name: string, figure: number, keyword: string];

/**
 * The keepers' levels rise by 2 from firstLevel: 46 to 54 on the second floor. levelLimit has no
 * part in that and goes into guFloors as it is.
 */
const floorKeepers: { levelLimit: number; firstLevel: number; keepers: Keeper[] }[] = [
  {
    levelLimit: 32,
    firstLevel: 32,
    keepers: [
      ['石蛛蠱', 430104, '八隻腳，八種毒'],
      ['青蛇蠱', 420104, '正前方的石板鬆動了'],
      ['攔谷客', 430108, '護送採藥人出谷'],
      ['血蛭蠱', 420106, '離水三尺，仍能咬人'],
      ['蠱婆', 440103, '她養的不是蟲，是影子'],
    ],
  },
  {
    levelLimit: 45,
    firstLevel: 46,
    keepers: [
      ['金蠶蠱', 430105, '吐的絲比劍還利'],
      ['鐵線蟲', 420108, '鑽進骨頭裡就出不來'],
      ['千足蠱', 430107, '每一步都踩在鼓點上'],
      ['眠蝶', 430110, '別看牠翅膀上的眼睛'],
      ['飼蠱人', 440105, '他聽得懂每一隻蟲說的話'],
    ],
  },
  {
    levelLimit: 70,
    firstLevel: 70,
    keepers: [
      ['噬心蠱', 410108, '聽見自己的心跳，就晚了'],
      ['夢魘蠱', 440101, '你以為已經醒了'],
      ['墨蠍', 430101, '尾針上滴著字'],
      ['雙生蠱', 420101, '殺一隻，另一隻更強'],
      ['蠱王', 410104, '萬蠱之中，只剩下牠'],
    ],
  },
];

/** In these fights something is particular. */
const CLOSED_CELL: Record<number, number | undefined> = { 2: 0 };
/** He must be protected where he stands. */
export const herbalist: Guard = { point: FIRST_POINT + 100, name: '採藥人', figure: 110108, level: 30, men: 0 };
/**
 * Goes by the id of the point. It has to stand before guPoints, which reads it while the module
 * loads.
 */
export const PROTECTED: Record<number, { warrior: number; pos: number } | undefined> = {
  3: { warrior: warriorsOf(herbalist.point)[0], pos: 7 },
};

export interface GuPoint {
  id: number;
  floor: number;
  num: number;
  keyword: string;
  cells: number[];
  stars: string[];
  awards: Goods[];
  guard: Guard;
}

export const guPoints: GuPoint[] = floorKeepers.flatMap(({ firstLevel, keepers }, i) =>
  keepers.map(([name, figure, keyword], step): GuPoint => {
    // Ids run on over the floors: the third keeper of the second floor has 1 * 5 + 2 + 1 = 8, and
    // his guard the point 29,100,008.
    const id = i * POINTS + step + 1;
    // An id without an entry gives undefined, so all nine cells and the usual stars remain. The
    // last keeper of a floor adds STONE: point 15 brings 60 JADE, 11,000 COPPER and 12 STONE.
    return {
      id,
      floor: i + 1,
      num: step + 1,
      keyword,
      cells: ALL_CELLS.filter((cell) => cell !== CLOSED_CELL[id]),
      stars: PROTECTED[id] ? [STARS[0], STARS[1], '<#o>採藥人<#n>和夥伴都沒有倒下'] : STARS,
      awards: [
        { id: JADE, num: 20 * (i + 1) },
        { id: COPPER, num: 3000 * (i + 1) + 500 * step },
        ...(step === POINTS - 1 ? [{ id: STONE, num: 4 * (i + 1) }] : []),
      ],
      guard: { point: FIRST_POINT + id, name, figure, level: firstLevel + 2 * step, men: Math.min(3, step) },
    };
  }),
);

/**
 * Ids begin at 1 and follow the order of the list, so 0 and 16 give undefined.
 */
export const guPointOf = (id: number): GuPoint | undefined => guPoints[id - 1];

export const guFloors = floorKeepers.map(({ levelLimit }, i) => ({ id: i + 1, floor: i + 1, levelLimit }));

/** The last one asks for every star of the floor. */
export const starAwards = guFloors.flatMap(({ id: floor }) =>
  [3, 6, 10, 15].map((starNum, i) => ({
    id: floor * 10 + i + 1,
    floor,
    starNum,
    awards: [
      { id: [COPPER, STONE, JADE, JADE][i], num: [10_000, 6, 100, 300][i] * floor },
      ...(i === 3 ? [{ id: STONE, num: 10 * floor }] : []),
    ],
  })),
);
