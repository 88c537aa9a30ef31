// The golden eggs on their table, and what is left of them.

import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  polygon,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { drifting } from '../../../art/heads';
import { count, turn } from '../../../art/marks';
import { object } from '../../../art/object';
import { moods } from '../../../art/scene';
import { gold, ink, lacquer, seal } from '../../../art/tokens';
import { stage, street } from './paintings';

const EDGE = edge(2.4);
const [WIDTH, HEIGHT] = [180, 220];
/** Its foot is at the middle of the lower edge. */
const SHELL = 'M0 -206C48 -206 80 -130 80 -78C80 -30 46 -4 0 -4C-46 -4 -80 -30 -80 -78C-80 -130 -48 -206 0 -206Z';
const BREAK = '-90 -78, -66 -60, -46 -90, -22 -58, 0 -84, 22 -56, 46 -88, 66 -60, 90 -80';
const looks = {
  golden: { light: '#FFF1B8', deep: '#D68F22', band: '#C5341E', thing: 'coin' },
  special: { light: '#FFD9EC', deep: '#A03A86', band: '#5B3FA0', thing: 'star' },
} as const;

const framed = (body: string, x = WIDTH / 2, y = HEIGHT - 2): Drawing => ({
  width: WIDTH,
  height: HEIGHT,
  body: at(x, y, body),
});

function shell(kind: keyof typeof looks): string {
  const { light, deep, band, thing } = looks[kind];
  const marks =
    shape('M-90 -96Q0 -66 90 -96V-52Q0 -22 -90 -52Z', band) +
    stroked('M-90 -96Q0 -66 90 -96M-90 -52Q0 -22 90 -52', gold[100], 4) +
    pts('-52 -70, 52 -70')
      .map(([x, y]) => circle(x, y, 6, gold[100]))
      .join('') +
    stroked('M-36 -160q10 -16 22 -4t20 -6M-8 -132q12 -14 24 -2t20 -8', '#FFFFFF', 4, 'opacity=".55"') +
    oval(74, -90, 26, 120, ink[900], 'opacity=".16"') +
    shape(ribbon(pts('-22 -188, -44 -160, -56 -126'), [1, 10, 1]), '#FFFFFF', 'opacity=".85"');
  return (
    shape(SHELL, wash([0, light], [0.55, kind === 'golden' ? '#F5C04A' : '#E07BB8'], [1, deep])) +
    clipped(SHELL, marks) +
    stroked(SHELL, ink[900], 3.4) +
    object(thing, 0, -60, 0.86)
  );
}

const ground = oval(0, -6, 74, 13, ink[900], 'opacity=".34"');

export const whole = (kind: keyof typeof looks) => () =>
  framed(
    (kind === 'special' ? circle(0, -100, 108, glow([0, '#FFE3F4', 0.9], [1, '#FF9AD8', 0])) : '') +
      ground +
      shell(kind),
  );

function lower(kind: keyof typeof looks): string {
  const foot = polygon(pts(`${BREAK}, 100 10, -100 10`));
  const inside = oval(0, -72, 76, 18, wash([0, '#FFE9A8'], [1, gold[700]]), EDGE);
  return (
    inside + clipped(foot, shell(kind)) + clipped(SHELL, stroked(`M${BREAK.replaceAll(', ', 'L')}`, ink[900], 3.4))
  );
}

export const broken = () => framed(ground + lower('golden'));

/** Pieces of the upper half, around its foot. */
export function debris(): Drawing {
  const r = random('egg debris');
  const piece = (i: number) => {
    const side = i % 2 ? 1 : -1;
    return at(
      side * between(r, 46, 82),
      between(r, -26, -12),
      shape('M-11 4L-6 -8L7 -9L12 3L2 8Z', wash([0, '#FFF1B8'], [1, '#E0A030']), EDGE),
      between(r, 0.6, 1.2),
      between(r, 0, 360),
    );
  };
  return framed(count(9, piece).join(''));
}

/** Where a new one appears. */
export const light = (): Drawing => ({
  width: 260,
  height: 260,
  body: at(
    130,
    130,
    circle(0, 0, 128, glow([0, '#FFFFFF'], [0.35, '#FFF0B0', 0.9], [1, '#FFD25A', 0])) +
      count(12, (i) => {
        const [x, y] = turn((i * Math.PI) / 6, i % 2 ? 118 : 84);
        return stroked(`M0 0L${x} ${y}`, '#FFFFFF', 3, 'opacity=".5"');
      }).join(''),
  ),
});

const mallet = (size: number) =>
  at(
    0,
    0,
    rect(-5, -20, 10, 78, wash([0, '#B5542F'], [1, '#6B2A1E']), 4, EDGE) +
      rect(-36, -48, 72, 36, wash([0, '#FFF0B0'], [0.5, '#F2BC46'], [1, '#B9781E']), 7, EDGE) +
      rect(-27, -48, 7, 36, seal[500]) +
      rect(20, -48, 7, 36, seal[500]) +
      circle(0, -30, 8, seal[500], EDGE),
    size,
  );

/** It is held at the lower right. */
export const hammer = (): Drawing => ({ width: 130, height: 130, body: at(70, 70, mallet(1), 1, -45) });
export const hammerThing = at(0, 2, mallet(0.62), 1, 34);

/** On the strip of the stages. */
export const small = (isBroken: boolean) => (): Drawing => ({
  width: 84,
  height: 84,
  body: at(42, 78, ground + (isBroken ? lower('special') : shell('special')), 0.36),
});

/** A knot of red silk. */
export const silkKnot =
  stroked('M0 -30V-18M-5 16V30M5 16V30', seal[700], 4) +
  [0, 90, 180, 270]
    .map((a) => at(0, -1, stroked('M0 0C-14 -8 -10 -22 0 -22C10 -22 14 -8 0 0', ink[900], 8), 1, a))
    .join('') +
  [0, 90, 180, 270]
    .map((a) => at(0, -1, stroked('M0 0C-14 -8 -10 -22 0 -22C10 -22 14 -8 0 0', seal[300], 4.4), 1, a))
    .join('') +
  at(0, -1, rect(-8, -8, 16, 16, gold[300], 2, EDGE), 1, 45) +
  stroked('M-5 20V31M5 20V31', gold[300], 3);

const cord = (x: number, from: number, to: number) => stroked(`M${x} ${from}V${to}`, gold[500], 3);

/** A string that hangs from the board, from above: a lantern, a coin and a tassel. */
export const strings: (() => Drawing)[] = [
  () => ({
    width: 84,
    height: 116,
    body:
      circle(42, 60, 42, glow([0, '#FFC45E', 0.55], [1, '#FFC45E', 0])) +
      cord(42, 0, 20) +
      cord(42, 98, 116) +
      shape(
        'M24 26C8 36 6 52 6 60C6 68 8 84 24 94H60C76 84 78 68 78 60C78 52 76 36 60 26Z',
        wash([0, '#E2674C'], [1, '#A62C1C']),
        EDGE,
      ) +
      stroked('M30 27Q14 60 30 93M54 27Q70 60 54 93M42 27V93', gold[300], 2, 'opacity=".7"') +
      [19, 91].map((y) => rect(22, y, 40, 9, gold[300], 3, EDGE)).join(''),
  }),
  () => ({ width: 56, height: 76, body: cord(28, 0, 16) + cord(28, 56, 76) + object('coin', 28, 36, 0.9) }),
  () => ({
    width: 40,
    height: 80,
    body:
      count(5, (i) => stroked(`M${12 + i * 4} 22Q${10 + i * 5} 50 ${8 + i * 6} 78`, seal[500], 3.4)).join('') +
      rect(9, 12, 22, 12, gold[300], 3, EDGE) +
      circle(20, 8, 7, seal[500], EDGE),
  }),
];

/** A table with a red cloth, before the street of the last evening. */
export function table(mood = moods.night): Drawing {
  const fold = (i: number) => stroked(`M${60 + i * 76} 1034q10 60 -4 130`, seal[700], 5, 'opacity=".7"');
  const tassel = (i: number) => circle(24 + i * 48, 1056, 6, gold[300], EDGE);
  return stage(
    'newyear-eggs',
    mood,
    { x: 360, y: 620, r: 168 },
    street(900, 'eggs', [
      [70, 1.3, 2],
      [240, 1.1, 1],
      [500, 1.15, 1],
      [664, 1.35, 2],
    ]),
    drifting('newyear-eggs', ['lantern', 'firework'], '80 460, 104 660, 360 370, 560 230, 120 240'),
    oval(360, 1000, 400, 62, '#8E2A20', EDGE),
    oval(360, 992, 388, 52, wash([0, '#D9573F'], [1, '#A9301F'])),
    oval(360, 992, 330, 38, 'none', `stroke="${gold[300]}" stroke-width="3"`),
    shape('M-40 1010Q360 1076 760 1010V1580H-40Z', wash([0, '#B83A28'], [0.2, '#8E2418'], [1, lacquer[900]]), EDGE),
    stroked('M-40 1022Q360 1088 760 1022', gold[300], 5),
    count(9, fold).join(''),
    count(15, tassel).join(''),
    object('lantern', 38, 960, 1.1) + object('mooncake', 690, 968, 1.1),
  );
}
