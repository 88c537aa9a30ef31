import { MazePointType } from '@/conf/maze/MazePointTemplate';
import { type RowOf, sheet } from '../../../game/sheet';
import { FIGURE } from '../art/figures';
import { inRoom } from '../levels';

const { SPAWN, BOX, MONSTER, BOSS, EXIT, PILLAR } = MazePointType;
const CHEST = 610105;
const [BRUTE, SERPENT, WRAITH] = [410103, 420104, 440105];
/** Nobody passes it. */
const BARS = 1;
/** It opens when nobody is left. */
const WAITS = 4;

type Row = RowOf<'mazePoint'>;

/** Numbered within their rooms. */
const point = (id: number, name: string, type: number, [dx, dy]: [number, number], more: Row = {}): Row => {
  const room = Math.floor(id / 100);
  return { id, name, type, room, ...inRoom(room, dx, dy), ...more };
};

const spawn = (id: number, dx = 0, dy = 80) => point(id, '入口', SPAWN, [dx, dy], { hideName: true });
const exit = (id: number, dx = 0, dy = -60) => point(id, '傳送陣', EXIT, [dx, dy], { assets: FIGURE.exit });
const pillar = (id: number, dx: number, dy: number) =>
  point(id, '石柱', PILLAR, [dx, dy], { assets: FIGURE.pillar, hideName: true });
const box = (id: number, dx = 0, dy = -40) => point(id, '寶箱', BOX, [dx, dy], { assets: CHEST, collect: 1 });

const WARNINGS = ['站住！', '誰在那裡？', '別想從這裡過去。'];

/** It walks to and fro between its place and another one. */
function guard(id: number, name: string, assets: number, from: [number, number], to: [number, number]): Row {
  const room = Math.floor(id / 100);
  const path = [to, from].map(([dx, dy]) => inRoom(room, dx, dy));
  return point(id, name, MONSTER, from, { assets, path, bubbles: WARNINGS });
}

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
    guard(20021201, '磨影', BRUTE, [-210, 150], [210, 150]),
    pillar(20021202, -10, -60),
    box(20021301),
    guard(20021401, '磨影', BRUTE, [-60, -140], [220, 100]),
    exit(20021501),

    spawn(20022101),
    guard(20022201, '穀蛇', SERPENT, [-220, -140], [220, -140]),
    pillar(20022202, -150, 60),
    pillar(20022203, 150, 60),
    // It stands in the way to the store room.
    point(20022204, '攔路石怪', MONSTER, [0, -420], { assets: BRUTE, category: BARS, bubbles: WARNINGS }),
    box(20022301),
    { ...box(20022401), category: WAITS },
    exit(20022601),

    spawn(20023101),
    guard(20023201, '穀蛇', SERPENT, [-180, 100], [200, -60]),
    pillar(20023301, 0, 20),
    point(20023401, '磨坊主', BOSS, [0, 160], { assets: BRUTE + 4, dir: 4, bubbles: ['這裡的每一粒穀，都有主人。'] }),
    exit(20023402, 0, -80),
  ],
  { room: 'mazeRoom', assets: 'assets', collect: 'mazeSceneCollect' },
);
