/*
 * Places everything that stands in the rooms of the mazes: entrances, guards, boxes, traders,
 * bridges and exits. Small builders fill in what a kind has in common and hand it to one function,
 * which finds the room from the id and turns an offset within the room into a place. Rows with
 * warriors are read again by pveUnit.maze.ts and, through it, pveWarrior.maze.ts, so a fighter
 * added here gets his unit and warrior without further work.
 */
import { MazePointTemplate, MazePointType } from '@/conf/maze/MazePointTemplate';
import { type RowOf, sheet } from '../../../game/sheet';
import { FIGURE } from '../art/figures';
import { inRoom } from '../levels';

/**
 * These are bit flags, tested with a mask below.
 */
const { SPAWN, BOX, TRADER, ALTAR, SPRING, SWITCH, BOSS_SWITCH, MONSTER, BOSS, EXIT, BRIDGE, OBSTACLE, GATE, PILLAR } =
  MazePointType;
const { BARS, WAITS, CALLED } = MazePointTemplate;
/**
 * pveUnit.maze.ts compares looks with this same number to give a mimic another body in the fight,
 * so both must change together.
 */
const CHEST = 610105;
/**
 * Stronger brutes count on from the first: 410104 keeps the bridge and 410107 is the miller.
 */
const [BRUTE, SERPENT, WRAITH] = [410103, 420104, 440105];
const [PEDDLER, WIDOW] = [110153, 110154];
/** How boxes open: at once, or as something else. */
const [PLAIN, TURNS] = [1, 2];
/**
 * The small game behind the stone gate.
 */
const PUZZLE = 3301;

type Row = RowOf<'mazePoint'>;
/**
 * An offset from the room, not a place on the map.
 */
type Place = [dx: number, dy: number];

/** Numbered within their rooms. Whoever fights has two of his kind beside him. */
function point(id: number, name: string, type: number, [dx, dy]: Place, more: Row = {}): Row {
  // The last two digits number the point: 20011201 is point 01 of room 200112. A room so holds at
  // most a hundred.
  const room = Math.floor(id / 100);
  // A box has no fighting type, so one that turns into a monster is known by its collect value.
  const fights = (type & (MONSTER | BOSS | BOSS_SWITCH)) !== 0 || more.collect === TURNS;
  // Those who don't fight get no warriors field at all, which is what pveUnit.maze.ts filters by.
  // The extras come last and can replace anything set before them.
  return { id, name, type, room, ...inRoom(room, dx, dy), ...(fights && { warriors: [id, id, id] }), ...more };
}

const spawn = (id: number, dx = 0, dy = 80) => point(id, '入口', SPAWN, [dx, dy], { hideName: true });
const exit = (id: number, dx = 0, dy = -60) => point(id, '傳送陣', EXIT, [dx, dy], { assets: FIGURE.exit });
/**
 * Carts come through here too, with their own looks and the trader's id plus 50: 20021402 puts his
 * at 20021452, still in room 200214.
 */
const pillar = (id: number, dx: number, dy: number, assets: number = FIGURE.pillar) =>
  point(id, '石柱', PILLAR, [dx, dy], { assets, hideName: true });
const box = (id: number, dx = 0, dy = -40, more: Row = {}) =>
  point(id, '寶箱', BOX, [dx, dy], { assets: CHEST, collect: PLAIN, ...more });
/** It opens when nobody is left. */
const lastBox = (id: number, dx: number, dy: number) => box(id, dx, dy, { category: WAITS });
/** Whoever opens it has been expected. */
const mimic = (id: number, dx: number, dy: number) =>
  box(id, dx, dy, {
    collect: TURNS,
    boxDialogues: [2002001, 0],
    bubbles: ['咔嚓！', '餓了很久了……', '你的手，看起來很好吃。'],
  });
const spring = (id: number, dx: number, dy: number) =>
  point(id, '靈泉', SPRING, [dx, dy], { assets: FIGURE.spring, springRate: 50 });
const altar = (id: number, dx: number, dy: number) => point(id, '祭壇', ALTAR, [dx, dy], { assets: FIGURE.altar });

/** He stands before his cart. */
const trader = (id: number, name: string, assets: number, [dx, dy]: Place, dialogue: number): Row[] => [
  point(id, name, TRADER, [dx, dy], { assets, dialogue: [dialogue], dir: 4 }),
  pillar(id + 50, dx - 90, dy - 60, FIGURE.cart),
];

const WARNINGS = ['站住！', '誰在那裡？', '別想從這裡過去。'];

/** It walks to and fro between its place and another one. */
function guard(id: number, name: string, assets: number, from: Place, to: Place, more: Row = {}): Row {
  const room = Math.floor(id / 100);
  // The far end comes first, since the guard already stands at the near one.
  const path = [to, from].map(([dx, dy]) => inRoom(room, dx, dy));
  return point(id, name, MONSTER, from, { assets, path, bubbles: WARNINGS, ...more });
}

/**
 * Targets are ids of other rows here: lever 20021302 names the rubble 20021203, and the bridge
 * keeper 20022501 names the bridge 20022402. Renumber both sides together.
 */
export default sheet<Row>(
  [
    spawn(20011101),
    guard(20011201, '蘆精', WRAITH, [-200, 120], [200, 120]),
    box(20011301),
    exit(20011401),
    pillar(20011202, 0, -90),

    spawn(20012101),
    guard(20012201, '蘆精', WRAITH, [-160, -80], [180, 120]),
    pillar(20012301, 40, 0),
    exit(20012401),

    spawn(20021101),
    altar(20021102, 40, -130),
    guard(20021201, '磨影', BRUTE, [-210, 150], [210, 150]),
    pillar(20021202, -10, -60),
    point(20021203, '落石', OBSTACLE, [0, -400], { assets: FIGURE.rubble, dialogue: [2002005] }),
    guard(20021204, '磨影', BRUTE, [160, -120], [-160, -120], { category: CALLED }),
    box(20021301),
    point(20021302, '機關', SWITCH, [190, 60], { assets: FIGURE.lever, target: 20021203 }),
    guard(20021401, '磨影', BRUTE, [-60, -140], [220, 100]),
    ...trader(20021402, '行腳商', PEDDLER, [-170, 120], 2002002),
    exit(20021501),
    lastBox(20021502, 210, 90),
    mimic(20021601, 0, -20),
    spring(20021602, -200, 40),

    spawn(20022101),
    guard(20022201, '穀蛇', SERPENT, [-220, -140], [220, -140]),
    pillar(20022202, -150, 60),
    pillar(20022203, 150, 60),
    // It stands in the way to the store room.
    point(20022204, '攔路石怪', MONSTER, [0, -420], { assets: BRUTE, category: BARS, bubbles: WARNINGS }),
    box(20022301),
    lastBox(20022401, 0, -40),
    point(20022402, '吊橋', BRIDGE, [508, 0], { assets: FIGURE.bridge, hideName: true }),
    point(20022501, '守橋石怪', BOSS_SWITCH, [120, 110], {
      assets: BRUTE + 1,
      target: 20022402,
      bubbles: ['橋，是我收著的。'],
    }),
    point(20022502, '石門', GATE, [0, -400], { assets: FIGURE.gate, gameId: PUZZLE, dialogue: [2002004] }),
    exit(20022601),
    spring(20022701, 0, -60),
    ...trader(20022702, '沈三娘', WIDOW, [190, 120], 2002003),
    box(20022801, -110, -40),
    box(20022802, 110, -40),

    spawn(20023101),
    altar(20023102, -190, -60),
    guard(20023201, '穀蛇', SERPENT, [-180, 100], [200, -60]),
    pillar(20023301, 0, 20),
    spring(20023302, 200, -80),
    point(20023401, '磨坊主', BOSS, [-196, 130], {
      assets: BRUTE + 4,
      dir: 4,
      bubbles: ['這裡的每一粒穀，都有主人。'],
    }),
    exit(20023402, 0, -80),
    lastBox(20023403, 210, 40),
  ],
  {
    room: 'mazeRoom',
    assets: 'assets',
    collect: 'mazeSceneCollect',
    dialogue: 'dialogue',
    gameId: 'smallGame',
    warriors: 'pveWarrior',
  },
);
