import {
  at,
  between,
  circle,
  clipped,
  edge,
  oval,
  pick,
  pts,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { objects } from '../../../art/object';
import { alpha, d, light, lotus, type Palette, paving, times, water, wood } from '../../../art/places/land';
import { Painting } from '../../../art/places/Painting';
import { bamboo, boulder, bush, leaves, plum } from '../../../art/places/plants';
import * as things from '../../../art/places/things';
import { mountains } from '../../../art/scene';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { box } from '../../../art/walkable';
import { CHAIR, GATE, pieces, queuePlace, ROOM, tables } from '../plan';
import { lantern, RED_WOOD, wineJar } from './fixtures';

export const evening: Palette = {
  sky: ['#D99A78', '#F6DDB2'],
  hill: '#3F5664',
  mist: '#F8EACB',
  disc: '#C5341E',
  ground: '#A9B784',
  path: '#EDDDB4',
  leaf: '#3F6B4C',
  shallow: '#9CC2AE',
  deep: '#3F7679',
  blooms: ['#FCF6E8', '#EFA595'],
};

const { width: WIDTH, wall: WALL, rail: RAIL } = ROOM;
/** The gallery of the upper floor ends here. */
const BEAM = 190;
/** The inn's name hangs low enough to be read below the buttons, also on a short phone. */
const SIGN = { x: 530, y: 322 };
const MENU = ['清蒸魚', '叫花雞'];

/** The inn's hall with its gallery, and the yard before it. What can be bought or tapped is no part of the painting. */
export function hall(width: number, height: number): Painting {
  const [left, right] = [GATE.x - 56, GATE.x + 56];
  const ground = `70 ${WALL + 26}, 1390 ${WALL + 26}, 1390 1220, ${right} 1220, ${right} 1480, ${left} 1480, ${left} 1220, 70 1220`;
  const p = new Painting('inn', width, height, ground);
  floor(p);
  wall(p);
  yard(p);
  for (const { x, y } of tables) {
    p.lay(box(x - 140, y - 70, x + 140, y + 50), at(x, y - 12, mat));
    // Each chair has a piece of ground to itself, between the table and a thin wall behind its back.
    const back = CHAIR.aside + 24;
    for (const [from, to] of [
      [-back - 8, -back],
      [-62, 62],
      [back, back + 8],
    ])
      p.block(box(x + from, y - 34, x + to, y + 22));
  }
  for (const { x, y, half } of pieces) {
    // The way to the manager leads behind his counter; the others stand with their backs to the wall, or free.
    p.block(box(x - half - 14, y < 580 ? WALL : y - 36, x + half + 14, y + 16));
  }
  return p;
}

const mat =
  rect(-132, -46, 264, 92, '#8FA38A', 10, alpha(0.85)) +
  rect(-124, -39, 248, 78, '#D9CB9A', 6) +
  stroked(times(12, (i) => d`M${i * 20 - 110} -37v74`).join(''), '#B8A56E', 1.4, alpha(0.6)) +
  rect(-132, -46, 264, 92, 'none', 10, `stroke="${jade[700]}" stroke-width="2" opacity=".7"`);

function floor(p: Painting): void {
  const { r } = p;
  const BOARD = 42;
  for (let y = WALL; y < RAIL; y += BOARD) {
    let boards = '';
    for (let x = -between(r, 0, 200), long = 0; x < WIDTH; x += long) {
      long = between(r, 220, 380);
      const grain = d`M${x + 30} ${y + between(r, 10, 32)}q${long * 0.2} -5 ${long * 0.5} 0`;
      boards +=
        rect(
          x,
          y,
          long,
          BOARD,
          pick(r, ['#C0935E', '#B98B56', '#C69B66', '#BC8F5C']),
          0,
          'stroke="#86592F" stroke-width="1.6"',
        ) +
        stroked(grain, '#86592F', 1.2, alpha(0.35)) +
        circle(x + 9, y + BOARD / 2, 1.8, wood.dark, alpha(0.6));
    }
    p.lay(box(0, y, WIDTH, y + BOARD), boards);
  }
  const [head, tail] = [queuePlace(1).x - 50, GATE.x + 60];
  const knots = times(9, (i) =>
    at(
      head + 50 + i * 80,
      1174,
      shape('M0 -16L20 0L0 16L-20 0Z', 'none', `stroke="${gold[300]}" stroke-width="2" opacity=".7"`),
    ),
  );
  p.lay(
    box(head, 1130, tail, RAIL),
    shape(
      d`M${head} 1136H${tail}V${RAIL}H${tail - 120}V1212H${head}Z`,
      '#8E3A2C',
      `stroke="${lacquer[500]}" stroke-width="2"`,
    ) +
      stroked(d`M${tail - 9} ${RAIL}V1144H${head + 9}V1204H${tail - 111}V${RAIL}`, gold[300], 2, alpha(0.8)) +
      knots.join(''),
  );
  p.lay(box(0, WALL, WIDTH, WALL + 90), rect(0, WALL, WIDTH, 90, wash([0, ink[900], 0.34], [1, ink[900], 0])));
  for (const [x, y] of pts('660 880, 1140 860, 560 640, 240 980')) light(p, x, y, 330);
}

/** A round window on the river at sunset. */
function moonWindow(x: number, y: number, reach: number): string {
  const round = d`M${x - reach} ${y}a${reach} ${reach} 0 1 0 ${reach * 2} 0a${reach} ${reach} 0 1 0 ${-reach * 2} 0Z`;
  const view =
    rect(x - reach, y - reach, reach * 2, reach * 2, wash([0, evening.sky[0]], [0.7, evening.sky[1]])) +
    circle(x + 14, y - 16, 27, evening.disc) +
    at(x - reach, 0, mountains(reach * 2, y + 44, 70, evening.hill, 'window', { alpha: 0.8, peaks: 3 })) +
    rect(x - reach, y + 40, reach * 2, reach, evening.shallow);
  return clipped(round, view) + stroked(round, ink[900], 14) + stroked(round, RED_WOOD, 10);
}

const lattice = (x: number, y: number, wide: number, high: number) =>
  rect(x, y, wide, high, '#FFDF9E', 0, `stroke="${RED_WOOD}" stroke-width="7"`) +
  stroked(
    times(Math.floor(wide / 24), (i) => d`M${x + (i + 0.5) * 24} ${y}v${high}`).join('') +
      times(3, (i) => d`M${x} ${y + ((i + 1) * high) / 4}h${wide}`).join(''),
    RED_WOOD,
    2.4,
  );

function wall(p: Painting): void {
  const gallery =
    rect(0, 0, WIDTH, BEAM, wash([0, lacquer[700]], [1, '#8A6244'])) +
    times(8, (i) => lattice(30 + i * 180, 20, 120, 96)).join('') +
    times(48, (i) => rect(i * 30 + 10, 122, 9, 52, RED_WOOD, 0, edge(1.4))).join('') +
    rect(-4, 112, WIDTH + 8, 13, wood.plain, 0, edge());
  const plaster =
    rect(0, BEAM, WIDTH, WALL - BEAM, wash([0, '#C9AC7E'], [0.3, '#EADBBB'], [1, '#E2CFA6'])) +
    rect(-4, WALL - 62, WIDTH + 8, 62, wood.plain, 0, edge()) +
    times(20, (i) => rect(i * 72 + 9, WALL - 50, 54, 38, wood.dark, 4, alpha(0.35))).join('');
  const plaque =
    rect(-128, -32, 256, 64, lacquer[900], 6, edge(3)) +
    rect(-121, -25, 242, 50, 'none', 3, `stroke="${gold[300]}" stroke-width="2"`) +
    text(5, -1, '渡口客棧', { size: 38, color: gold[100], align: 'middle', gap: 10 });
  const menu = MENU.map((dish, i) =>
    at(
      SIGN.x + (i - 0.5) * 108,
      SIGN.y + 48,
      stroked('M-24 -18V-8M24 -18V-8', seal[700], 2) +
        rect(-38, -14, 76, 28, i % 2 ? paper[50] : '#E9CF9A', 3, edge(1.8)) +
        text(0, 0, dish, { size: 20, align: 'middle' }),
    ),
  );
  const larder =
    rect(820, 288, 220, 9, wood.dark, 3, edge(1.6)) +
    (['meat', 'fish', 'herb', 'gourd', 'mushroom'] as const)
      .map(
        (food, i) =>
          stroked(d`M${846 + i * 42} 296v16`, ink[700], 2) +
          at(846 + i * 42, 330, objects[food], 0.66, food === 'fish' ? 90 : 0),
      )
      .join('');
  const posts = [14, 214, 1070, 1426].map(
    (x) =>
      rect(x - 15, BEAM, 30, WALL - BEAM, RED_WOOD, 0, edge()) + rect(x - 21, WALL - 12, 42, 20, '#9A9F94', 5, edge()),
  );
  const beam =
    rect(-4, BEAM - 18, WIDTH + 8, 40, RED_WOOD, 0, edge()) +
    times(12, (i) =>
      rect(i * 120 + 20, BEAM - 9, 80, 22, jade[700], 11, `stroke="${gold[300]}" stroke-width="1.8"`),
    ).join('');
  const lanterns = pts('364 212, 800 212, 1120 212, 1380 212').map(([x, y], i) => at(x, y, lantern('福酒茶安'[i])));
  p.lay(
    box(0, 0, WIDTH, WALL),
    gallery +
      plaster +
      moonWindow(736, 338, 62) +
      lattice(1156, 250, 192, 104) +
      posts.join('') +
      beam +
      at(SIGN.x, SIGN.y, plaque) +
      menu.join('') +
      larder +
      lanterns.join(''),
  );
}

function yard(p: Painting): void {
  const { r, height } = p;
  const foot = RAIL + 54;
  p.lay(
    box(0, RAIL, WIDTH, height),
    rect(0, RAIL, WIDTH, height - RAIL, wash([0, '#8E9E72'], [0.3, evening.ground], [1, '#B7C08D'])),
  );
  paving(p, `1130 ${foot}, 1390 ${foot}, 1420 1560, 1300 1760, 900 1760, 1080 1540`, ['#C9C2A8', '#D6CFB6', '#BDB8A2']);
  water(p, '220 1470, 460 1420, 760 1450, 880 1560, 760 1680, 400 1700, 170 1610', evening);
  lotus(p, '260 1500, 480 1460, 520 1600, 280 1630');
  const koi = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      shape('M-20 0Q0 -12 18 0L30 -8L27 0L30 8L18 0Q0 12 -20 0Z', paper[50]) + oval(-4, 0, 9, 5, seal[300]),
      1,
      turn,
    );
  p.lay(box(560, 1500, 760, 1640), koi(620, 1530, -20) + koi(720, 1590, 150));

  const stones = times(15, (i) => rect(i * 100 - 20, RAIL, 100, 54, i % 2 ? '#9A9F94' : '#A9AC9E', 0, edge(1.8)));
  const steps = times(4, (i) =>
    rect(GATE.x - 78 - i * 7, RAIL + i * 22, 156 + i * 14, 22, i % 2 ? '#C9C6B2' : '#D5D2BE', 2, edge(1.8)),
  );
  const rail = (from: number, to: number) => {
    const bays = Math.max(1, Math.round((to - from) / 116));
    const step = (to - from) / bays;
    const frets = times(
      bays,
      (i) =>
        d`M${from + i * step} ${RAIL - 40}l${step / 2} 32l${step / 2} -32M${from + i * step} ${RAIL - 8}l${step / 2} -32l${step / 2} 32`,
    ).join('');
    return (
      stroked(frets, ink[900], 7) +
      stroked(frets, RED_WOOD, 4) +
      [46, 10].map((up) => rect(from, RAIL - up, to - from, 9, RED_WOOD, 0, edge(1.8))).join('') +
      times(
        bays + 1,
        (i) =>
          rect(from + i * step - 7, RAIL - 56, 14, 58, RED_WOOD, 2, edge(1.8)) +
          circle(from + i * step, RAIL - 59, 7, gold[300], edge(1.8)),
      ).join('')
    );
  };
  p.lay(
    box(0, RAIL - 70, WIDTH, foot + 40),
    stones.join('') + steps.join('') + rail(0, GATE.x - 92) + rail(GATE.x + 92, WIDTH),
  );
  p.lay(box(0, 560, 70, 1240), [640, 700, 1230].map((y, i) => wineJar(34 + (i % 2) * 8, y, 1.3)).join(''));
  p.lay(box(1380, 900, WIDTH, 1240), at(1420, 1120, things.sacks().body));

  p.put(70, 1560, plum(r, '#EE9C9A', 1.5));
  p.put(960, 1520, bamboo(r, evening, 1));
  p.put(1070, 1430, things.jars());
  p.put(1396, 1560, things.lampPost(true));
  for (const [x, y] of pts('200 1700, 860 1660, 820 1450')) p.put(x, y, boulder(r, 34));
  for (const [x, y] of pts('280 1400, 560 1396, 700 1404, 60 1700')) p.put(x, y, bush(r, leaves.deep, '#EFA595'));
}
