/** The beasts that guard clans, drawn as the spirits are. */
import { at, circle, glow, oval, shape, stroked, wash } from './draw';
import {
  band,
  beast,
  brow,
  CREAM,
  eye,
  eyes,
  flame,
  flick,
  muzzle,
  type Piece,
  pair,
  pointed,
  round,
  twice,
} from './spirits';
import { gold, ink, seal } from './tokens';

const HORN = wash([0, gold[100]], [1, gold[500]]);

/** Rows of scales within a body that is as wide as the last row. */
const scales = (y: number, half: number, rows: number, color: string) =>
  Array.from({ length: rows }, (_, row) =>
    Array.from({ length: 5 }, (__, i) => {
      const step = (half * 2) / 5;
      const x = -half + i * step + (row % 2 ? step / 2 : 0);
      return i === 4 && row % 2
        ? ''
        : stroked(`M${x} ${y + row * 9}q${step / 2} 10 ${step} 0`, color, 1.8, 'opacity=".7"');
    }).join(''),
  ).join('');

/** It knows the names of all demons. */
function baize(): string {
  const line = '#4C6B8C';
  const blue = wash([0, '#BFE3F4'], [1, '#4F8FC0']);
  const lock = (points: string, wide = 18): Piece[] => pair(points, blue, (side) => band(side, wide, wide * 0.9, 1));
  return beast(
    ['#FFFFFB', '#D5E2EE', line],
    [band('26 -16, 58 -22, 74 -52, 62 -84', 12, 22, 26, 2), blue],
    ...lock('-22 -58, -46 -46, -60 -52', 22),
    [round('0 -82, 30 -64, 40 -24, 26 -3, -26 -3, -40 -24, -30 -64')],
    shape(round('0 -62, 20 -50, 16 -18, 0 -10, -16 -18, -20 -50'), blue, 'opacity=".55"'),
    ...pair('-22 -16, -8 -9, -9 1, -31 1, -34 -8'),
    ...pair('-20 -126, -34 -150, -58 -152, -66 -134', HORN, (side) => band(side, 13, 11, 7, 1)),
    ...lock('-26 -128, -52 -122, -68 -104'),
    ...lock('-36 -108, -58 -98, -66 -78'),
    ...lock('-32 -84, -48 -72, -50 -54'),
    [round('0 -142, 32 -132, 46 -102, 32 -74, 0 -66, -32 -74, -46 -102, -32 -132')],
    [pointed('-9 -136, 0 -164, 9 -136'), blue],
    oval(0, -82, 18, 12, CREAM) +
      eyes(19, -102) +
      at(
        0,
        -120,
        oval(0, 0, 5, 7.4, gold[100], `stroke="${gold[700]}" stroke-width="1.6"`) + oval(0, 0, 2, 5, ink[900]),
      ) +
      muzzle(-90, line) +
      twice(stroked('M-4 -74q-6 8 -2 14', line, 1.5)),
  );
}

function qilin(): string {
  const line = '#1E5A48';
  const mane = wash([0, '#FFE9A8'], [1, '#E9953A']);
  const lick = (points: string): Piece[] => pair(points, mane, (side) => band(side, 16, 18, 1));
  const leg = (x: number): Piece => [band(`${x} -34, ${x} -16, ${x} -1`, 18, 13, 15)];
  return beast(
    ['#BFEBD0', '#3F9C7C', line],
    [band('22 -24, 60 -28, 78 -60, 66 -96', 10, 18, 24, 2), mane],
    ...[-30, 30].map(leg),
    [round('0 -80, 34 -62, 42 -34, 24 -18, -24 -18, -42 -34, -34 -62')],
    scales(-60, 30, 4, line),
    ...[-14, 14].map(leg),
    ...pair('-14 -128, -24 -150, -40 -160, -42 -176', HORN, (side) => band(side, 9, 7, 6, 1)),
    ...pair('-26 -150, -20 -162, -22 -174', HORN, (side) => band(side, 6, 5, 1)),
    ...lick('-30 -124, -56 -128, -70 -144'),
    ...lick('-38 -106, -62 -104, -76 -114'),
    ...lick('-34 -86, -54 -78, -66 -82'),
    [
      'M0 -138C22 -138 38 -122 40 -102C40 -88 30 -82 26 -74C22 -62 12 -58 0 -58C-12 -58 -22 -62 -26 -74C-30 -82 -40 -88 -40 -102C-38 -122 -22 -138 0 -138Z',
    ],
    [round('0 -86, 22 -82, 22 -66, 0 -60, -22 -66, -22 -82'), CREAM],
    eyes(19, -104) +
      brow(-122) +
      twice(oval(-8, -78, 2.6, 2, line)) +
      stroked('M-14 -68Q0 -62 14 -68', line, 1.8) +
      twice(stroked('M-22 -74q-16 2 -20 16', gold[500], 2.4)),
  );
}

/** A snake is its tail. */
function tortoise(): string {
  const line = '#16222E';
  const snake = wash([0, '#9ED3A6'], [1, '#3F7C50']);
  return beast(
    ['#9DB4C4', '#465C72', line],
    [band('34 -30, 74 -36, 80 -74, 54 -96, 62 -132', 14, 15, 13, 12, 9), snake],
    [round('50 -128, 62 -150, 80 -142, 78 -126, 62 -120'), snake],
    circle(70, -138, 2.6, ink[900]) + stroked('M80 -136l12 -2m-5 0l5 5', seal[500], 2),
    ...pair('-40 -24, -28 -8, -32 1, -58 1, -60 -12'),
    [
      'M-64 -36C-62 -92 -34 -116 0 -116C34 -116 62 -92 64 -36C40 -22 -40 -22 -64 -36Z',
      wash([0, '#5F7C8E'], [1, '#22303F']),
    ],
    shape('M0 -106L20 -92L14 -68H-14L-20 -92Z', '#84A2AE', `stroke="${gold[500]}" stroke-width="2"`) +
      twice(
        shape('M-24 -92L-18 -66L-30 -48L-54 -50Q-50 -78 -24 -92Z', '#6C8B9A', `stroke="${gold[500]}" stroke-width="2"`),
      ),
    ['M-68 -38Q0 -14 68 -38L62 -26Q0 -4 -62 -26Z', HORN],
    [round('0 -78, 28 -70, 36 -46, 24 -26, 0 -20, -24 -26, -36 -46, -28 -70')],
    shape(round('0 -44, 18 -40, 14 -27, 0 -24, -14 -27, -18 -40'), CREAM, 'opacity=".8"') +
      eyes(17, -50) +
      brow(-66) +
      stroked('M-10 -34Q0 -28 10 -34', line, 2) +
      twice(stroked('M-24 -30q-10 4 -12 14', CREAM, 2)),
    ...pair('-20 -16, -8 -8, -10 1, -28 1, -30 -8'),
  );
}

function vermilion(): string {
  const line = '#7A1A10';
  const ember = wash([0, '#FFE39A'], [0.4, '#F7833A'], [1, '#C5341E']);
  const plume = (points: string): Piece[] => pair(points, ember, (side) => band(side, 8, 15, 19, 1));
  return beast(
    ['#FFB27A', '#D9432C', line],
    ...plume('-8 -30, -34 -16, -60 -20, -82 -4'),
    ...plume('-6 -26, -20 -8, -40 2, -60 2'),
    ...pair('-30 -84, -58 -100, -86 -148, -78 -92, -86 -88, -72 -70, -78 -62, -58 -52, -34 -50', ember, pointed),
    twice(stroked('M-40 -78L-72 -118M-42 -68L-70 -84M-42 -60L-62 -64', CREAM, 2, 'opacity=".8"')),
    twice(stroked('M-9 -22V-5m-7 4l7 -4l7 4', gold[500], 4)),
    [round('0 -104, 28 -88, 38 -56, 26 -26, 0 -16, -26 -26, -38 -56, -28 -88')],
    shape(round('0 -74, 20 -64, 18 -36, 0 -26, -18 -36, -20 -64'), CREAM, 'opacity=".85"') +
      stroked('M-10 -58q5 5 10 0M0 -58q5 5 10 0M-5 -47q5 5 10 0', '#F7833A', 2),
    ...pair('-4 -136, -14 -152, -12 -170', ember, (side) => band(side, 5, 9, 1)),
    [band('0 -134, 0 -156, 4 -180', 6, 11, 1), ember],
    [round('0 -142, 24 -134, 34 -112, 24 -90, 0 -82, -24 -90, -34 -112, -24 -134')],
    eyes(15, -112) + twice(oval(-23, -98, 5, 3, '#F7A8B4')),
    [pointed('-8 -104, 0 -110, 8 -104, 0 -92'), '#F6B83C'],
    brow(-128) + flame(0, -182, 0.42),
  );
}

/** It eats gold and gives none back. */
function pixiu(): string {
  const line = '#6B4310';
  const wing = wash([0, CREAM], [1, '#E9B45A']);
  return beast(
    ['#FFE9AE', '#D99A34', line],
    [round('34 -30, 56 -40, 64 -24, 50 -12'), wing],
    ...pair('-30 -70, -62 -100, -90 -96, -78 -82, -84 -74, -68 -66, -70 -56, -40 -46', wing, pointed),
    twice(stroked('M-40 -66L-74 -88M-42 -58L-66 -68', line, 1.6, 'opacity=".6"')),
    [round('0 -80, 36 -62, 46 -26, 30 -3, -30 -3, -46 -26, -36 -62')],
    oval(0, -32, 24, 24, CREAM, 'opacity=".85"'),
    ...pair('-26 -18, -10 -10, -11 1, -36 1, -40 -9'),
    ...pair('-30 -128, -50 -146, -60 -126, -44 -110'),
    [band('0 -134, 2 -154, -8 -172', 15, 11, 1), wash([0, '#FFF6DC'], [1, seal[300]])],
    [round('0 -144, 36 -134, 52 -104, 38 -72, 0 -62, -38 -72, -52 -104, -36 -134')],
    shape(round('0 -94, 24 -92, 28 -74, 0 -65, -28 -74, -24 -92'), CREAM) +
      eye(-21, -106) +
      eye(21, -106) +
      twice(flick(-27, -101) + stroked('M-34 -122q10 -8 20 0', line, 4)) +
      oval(0, -91, 7, 4.6, line) +
      stroked('M-22 -80Q0 -66 22 -80', line, 2) +
      twice(shape('M-16 -77L-12 -67L-8 -75Z', '#FFFFFF', `stroke="${line}" stroke-width="1"`)),
    circle(0, -44, 12, gold[300], `stroke="${gold[700]}" stroke-width="2"`) +
      shape('M-4 -48H4V-40H-4Z', '#5B3A18') +
      circle(0, -44, 26, glow([0, gold[100], 0.5], [1, gold[100], 0])),
  );
}

/** By the names of their figures. */
export const guardians: Record<string, () => string> = { baize, qilin, tortoise, vermilion, pixiu };
