import { COPPER, JADE } from '@/conf/goods';
import { type Goods, type RowOf, sheet } from '../../../game/sheet';
import { FIGURE } from '../art/machines';

/** `stageAwards`: what a gear brings when it opens. */
export type PointRow = RowOf<'pvePoint'> & { stageAwards?: Goods[] };

const [FIGHT, PERSON, EXIT, GATHERED, BOX, GEAR, FOOT_SWITCH, BRIDGE, RAFT] = [1, 5, 7, 8, 9, 11, 12, 13, 14];
const [PUSH_BOX, RESET, TRANSPORT] = [16, 17, 23];
const [UP, DOWN_RIGHT, DOWN, DOWN_LEFT] = [1, 4, 5, 6];
const WATER_GHOST = 10090021;

const point = (id: number, name: string, type: number, [x, y]: number[], more: PointRow = {}): PointRow => ({
  id,
  name,
  type,
  scene: 1009,
  x,
  y,
  dir: DOWN_RIGHT,
  ...more,
});
const box = (id: number, name: string, place: number[], more: PointRow = {}) =>
  point(id, name, BOX, place, { assets: FIGURE.chest, miniMapIcon: 1, ...more });

/** 舊水閘: the west bank, the east bank behind the bridge with its yard, and the island that only the raft leads to. */
export default sheet<PointRow>([
  { id: 10080001, name: '往舊水閘', type: EXIT, scene: 1008, x: 2420, y: 1745, dir: DOWN, pre: 10090001 },
  point(10090001, '往石磨谷', EXIT, [420, 640], { dir: UP, pre: 10080001 }),
  point(10090002, '', RESET, [420, 760], { miniMapIcon: 3 }),
  point(WATER_GHOST, '閘底水鬼', FIGHT, [420, 1220], {
    level: 4,
    order: 5,
    assets: 420105,
    strengthen: 1,
    warriors: [241, 202],
  }),

  point(10090011, '絞盤', GEAR, [790, 830], {
    assets: FIGURE.winch,
    refrenceTarget: 10090012,
    pre: WATER_GHOST,
    dialogues: [1009001101],
  }),
  point(10090012, '吊橋', BRIDGE, [1040, 960], { assets: FIGURE.bridge, hideName: true }),
  point(10090013, '閘輪', GEAR, [1300, 690], {
    assets: FIGURE.winch,
    majorQuest: 10000110,
    stageAwards: [{ id: COPPER, num: 500 }],
  }),
  point(10090014, '竹筏', RAFT, [1420, 1330], {
    assets: FIGURE.raft,
    hideName: true,
    start: { x: 1420, y: 1240 },
    end: { x: 1420, y: 1640 },
  }),
  point(10090015, '踏石', FOOT_SWITCH, [1700, 1760], {
    assets: FIGURE.plate,
    hideName: true,
    entryRadius: 70,
    dialogues: [1009001501],
  }),
  point(10090016, '回岸陣', TRANSPORT, [2080, 1780], { assets: FIGURE.circle, end: { x: 560, y: 1560 } }),
  point(10090017, '貨箱', PUSH_BOX, [1750, 870], { assets: FIGURE.crate, hideName: true }),
  point(10090018, '貨箱', PUSH_BOX, [2030, 730], { assets: FIGURE.crate, hideName: true }),

  box(10090031, '舊木箱', [240, 900], { collectAction: 2 }),
  box(10090032, '石蟾', [740, 1740], { assets: FIGURE.toad, dialogues: [1009003201, 1009003202] }),
  box(10090033, '上鎖的箱子', [240, 1420]),
  box(10090034, '可疑的箱子', [1720, 1190], { warriors: [242], level: 4 }),
  box(10090035, '閘官的箱子', [2170, 730]),

  point(10090041, '守閘人', PERSON, [1330, 1080], { assets: 110152, surprise: 100901, dir: DOWN_LEFT }),
  point(10090042, '攔路客', PERSON, [700, 1380], {
    assets: 110148,
    surprise: 100902,
    dir: DOWN_LEFT,
    level: 3,
    warriors: [243],
  }),
  point(10090043, '小滿', PERSON, [640, 1040], { assets: 110147, surprise: 100903, dir: DOWN_LEFT }),
  point(10090044, '水閘碑', GATHERED, [1900, 1690], { assets: FIGURE.stele, surprise: 100904, collectAction: 4 }),
  point(10090051, '鎮水石像', GATHERED, [330, 1740], {
    assets: FIGURE.statue,
    collectAction: 3,
    dialogues: [1009005101, 1009005102],
    mainAwards: [{ randomAwards: [{ id: JADE, num: 20 }] }],
  }),
]);
