/** The floor plan of the inn, which its sheets and its painting both follow. Places are those of the feet. */

export const SCENE = 2001;
export const ROOM = { width: 1440, height: 1720, wall: 450, rail: 1290 };
/** The only skin of the inn. */
export const SKIN = 1;

export const GATE = { x: 1256, y: 1304 };
export const DOOR = { x: GATE.x, y: 1450 };

/** How far from the middle of a table its chairs stand, and how far behind it. */
export const CHAIR = { aside: 82, behind: 8 };

/** The first two are those of a new inn. */
export const tables = [500, 820, 500, 820, 1140, 1140].map((x, i) => ({
  id: 100101 + i,
  name: `${'甲乙丙丁戊己'[i]}字桌`,
  x,
  y: [776, 776, 980, 980, 776, 980][i],
  point: 20019200 + i * 10,
  innLevel: [1, 1, 2, 4, 6, 8][i],
}));

/** All other furniture. `half`: how far it stands out to each side; `trouble`: where trouble shows on it. */
export const pieces = [
  {
    id: 100201,
    name: '櫃檯',
    figure: 'counter',
    point: 20019125,
    x: 530,
    y: 600,
    half: 150,
    trouble: -70,
    innLevel: 1,
  },
  {
    id: 100301,
    name: '迎客松',
    figure: 'pine',
    point: 20019301,
    x: 400,
    y: 1190,
    half: 36,
    trouble: -110,
    innLevel: 3,
  },
  {
    id: 100401,
    name: '聚寶玉樹',
    figure: 'jadeTree',
    point: 20019302,
    x: 250,
    y: 900,
    half: 48,
    trouble: -130,
    innLevel: 2,
  },
  {
    id: 100501,
    name: '灶台',
    figure: 'kitchen',
    point: 20019124,
    x: 870,
    y: 560,
    half: 122,
    trouble: -110,
    innLevel: 1,
  },
  {
    id: 100601,
    name: '酒架',
    figure: 'wineRack',
    point: 20019303,
    x: 300,
    y: 500,
    half: 70,
    trouble: -110,
    innLevel: 1,
  },
  {
    id: 100701,
    name: '山水屏風',
    figure: 'screen',
    point: 20019304,
    x: 1290,
    y: 530,
    half: 104,
    trouble: -110,
    innLevel: 5,
  },
];

export const queuePlace = (order: number) => ({ x: 584 + order * 60, y: 1172 + (order % 2) * 12 });

/** What the cook knows, and from which level of the inn on. */
export const dishes = [
  { name: '陽春麵', innLevel: 1 },
  { name: '小籠包', innLevel: 1 },
  { name: '清蒸魚', innLevel: 2 },
  { name: '紅燒肉', innLevel: 3 },
  { name: '叫花雞', innLevel: 4 },
  { name: '桂花湯圓', innLevel: 5 },
  { name: '八寶鴨', innLevel: 7 },
  { name: '佛跳牆', innLevel: 9 },
];

/** Further skins for all tables and for the counter. */
export const soldSkins = [
  { id: 1001901, category: 1001, name: '翠竹', figure: 'tableBamboo', chair: 'stoolBamboo', silk: 3, levelLimit: 1 },
  { id: 1001902, category: 1001, name: '白玉', figure: 'tableJade', chair: 'stoolJade', silk: 8, levelLimit: 3 },
  { id: 1002901, category: 1002, name: '翠竹', figure: 'counterBamboo', silk: 4, levelLimit: 1 },
  { id: 1002902, category: 1002, name: '白玉', figure: 'counterJade', silk: 10, levelLimit: 3 },
];
