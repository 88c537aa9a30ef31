// The ancient dig: a buried city, the ground that is dug there, and the altar with the floor's prize.
import {
  at,
  between,
  blob,
  circle,
  type Drawing,
  glow,
  oval,
  type Point,
  pick,
  polygon,
  pts,
  random,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count, turn } from '../../../art/marks';
import { type ObjectName, object } from '../../../art/object';
import { landscape, mistBand, moods } from '../../../art/scene';
import { lamp, ledge, pine, shadow, stone } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

const EDGE = `stroke="${ink[900]}" stroke-width="2.4" stroke-linejoin="round"`;
const GROUND = 628;
const CELL = 114;
const BOARD = { width: 720, height: 712 };

/** What is left of a column: `top` is how it has broken. */
function pillar(x: number, y: number, height: number, tilt = 0): string {
  const top = `M-20 ${-height}L-8 ${-height - 16}L4 ${-height - 4}L20 ${-height - 20}V0H-20Z`;
  const bands = stroked(`M-20 -20H20M-20 ${-height * 0.5}H20`, '#5E6A62', 2.4);
  const flutes = stroked(`M-8 -24V${-height + 6}M6 -24V${-height + 4}`, '#5E6A62', 1.8);
  const moss = shape(`M-20 -34Q-6 -22 -10 -8L-20 0Z`, '#6F8A5A');
  const body = shape(top, wash([0, '#A9B5A6'], [1, '#6E7C74']), EDGE) + flutes + bands + moss;
  return at(x, y, rect(-28, -12, 56, 14, '#7F8C82', 3, EDGE) + body, 1, tilt);
}

/** A great stone face, up to its mouth in the earth. */
function face(x: number, y: number, size: number): string {
  const body =
    shape(
      'M-62 0C-78 -60 -70 -118 -46 -134Q0 -156 46 -134C70 -118 78 -60 62 0Z',
      wash([0, '#B6C0AE'], [1, '#738076']),
      EDGE,
    ) +
    shape('M-58 -104Q0 -136 58 -104L52 -122Q0 -150 -52 -122Z', '#8B988C', EDGE) +
    circle(0, -126, 9, jade[300], EDGE) +
    stroked('M-40 -80Q-26 -90 -12 -80M12 -80Q26 -90 40 -80', ink[900], 4) +
    stroked('M-38 -68Q-26 -60 -14 -68M14 -68Q26 -60 38 -68', ink[900], 3) +
    stroked('M0 -72L-8 -36Q0 -30 9 -36', '#55625A', 3.4) +
    stroked('M30 -128L20 -100L34 -84L26 -52', '#55625A', 2.4) +
    shape('M-62 0Q-54 -34 -30 -22Q-10 -8 0 0Z', '#6F8A5A', 'opacity=".8"');
  return at(x, y, body, size);
}

/** The pit from above its edge: ruins in the evening, and somebody who has come to dig. */
export function ruins(mood = moods.dusk): Drawing {
  const r = random('ancient');
  const posts = [330, 390, 450].map(
    (x) => rect(x - 5, GROUND - 30, 10, 44, '#8F5A38', 2, EDGE) + circle(x, GROUND - 32, 4, gold[300]),
  );
  const body =
    landscape(720, 900, mood, 'ancient', 0.62, { x: 603, y: 470, r: 128 }) +
    pillar(250, 520, 170, -3) +
    pillar(340, 500, 140) +
    pillar(690, 540, 210, 4) +
    rect(222, 336, 136, 20, '#8B988C', 3, EDGE) +
    mistBand(300, 644, 440, mood.mist, 'ancient', 0.42) +
    face(300, GROUND - 26, 0.95) +
    ledge(400, GROUND - 6, 760, mood, 'ancient') +
    pine(22, GROUND, 1.5, mood, 'ancient') +
    stroked(`M330 ${GROUND - 22}Q360 ${GROUND - 8} 390 ${GROUND - 22}T450 ${GROUND - 22}`, '#D8B277', 3) +
    posts.join('') +
    stone(196, GROUND + 8, 0.8, 'ancient') +
    lamp(176, GROUND + 2, 0.9, true) +
    at(420, GROUND + 16, hero(110107), 0.98) +
    count(20, () =>
      circle(between(r, 150, 700), between(r, 120, 600), between(r, 1, 2.6), gold[100], 'opacity=".7"'),
    ).join('');
  return { width: 720, height: 680, body };
}

/** The trench with its rim of planks. */
export function trench(): Drawing {
  const { width, height } = BOARD;
  const r = random('trench');
  const layer = (i: number) => {
    const y = 40 + i * 84;
    return stroked(
      `M0 ${y}Q180 ${y - 18} 360 ${y}T720 ${y}`,
      pick(r, ['#5B4130', '#3E2B20', '#6A4C36']),
      14,
      'opacity=".6"',
    );
  };
  const pebble = () =>
    oval(between(r, 0, width), between(r, 0, height), between(r, 3, 9), between(r, 2, 6), '#7A5C42', 'opacity=".7"');
  const plank = (x: number) => rect(x, 0, 12, height, wash([0, '#9A6A42'], [1, '#5B3A22']), 2, EDGE);
  const body =
    rect(0, 0, width, height, wash([0, '#5A4030'], [1, '#2E1F18'])) +
    count(9, layer).join('') +
    count(70, pebble).join('') +
    rect(0, 0, width, 12, wash([0, '#B27F50'], [1, '#6E4628']), 0, EDGE) +
    plank(0) +
    plank(width - 12) +
    [6, width - 6]
      .map((x) => [6, 240, 470, height - 10].map((y) => circle(x, y, 4.4, gold[300], EDGE)).join(''))
      .join('');
  return { width, height, body };
}

const cell = (body: string): Drawing => ({ width: CELL, height: CELL, body });
const SHAPE = bitten(4, 4, CELL - 8, CELL - 9, 9);

/** An empty hole. */
export const hole = () =>
  cell(
    shape(SHAPE, '#1C130F', EDGE) +
      shape(bitten(8, 12, CELL - 16, CELL - 20, 8), glow([0, '#5A4232'], [1, '#2B1D16'])) +
      stroked('M14 24Q57 12 100 24', '#0E0907', 5, 'opacity=".5"'),
  );

const FINDS: ObjectName[] = ['shell', 'coin', 'shard', 'mushroom', 'fang'];

/** Earth that nobody has dug: each of some kinds has something else sticking out of it. */
export function soil(kind: string, isSpecial = false): Drawing {
  const r = random(`soil${kind}${isSpecial}`);
  const [light, dark, line] = isSpecial ? ['#E9C468', '#A87428', '#7A5410'] : ['#B58A58', '#7B5636', '#4E3423'];
  const speck = () => {
    const [x, y] = [between(r, 16, 98), between(r, 34, 96)];
    return oval(x, y, between(r, 3, 8), between(r, 2, 5), pick(r, [line, light]), 'opacity=".7"');
  };
  const crack = () => {
    const [x, y] = [between(r, 20, 80), between(r, 30, 84)];
    return stroked(
      `M${x} ${y}l${between(r, 6, 16)} ${between(r, -8, 8)}l${between(r, 4, 10)} ${between(r, 4, 12)}`,
      line,
      2,
    );
  };
  const grass = () => {
    const x = between(r, 16, 98);
    return stroked(`M${x} 17q-3 -8 -7 -9M${x} 17q0 -9 2 -13M${x} 17q3 -6 8 -8`, isSpecial ? gold[700] : '#6F8A3E', 2.4);
  };
  const star = () =>
    at(
      between(r, 20, 94),
      between(r, 30, 92),
      shape('M0 -9L2.4 -2.4L9 0L2.4 2.4L0 9L-2.4 2.4L-9 0L-2.4 -2.4Z', '#FFF6D2'),
      between(r, 0.6, 1.1),
    );
  const find =
    Number(kind) % 2
      ? ''
      : at(
          between(r, 34, 80),
          between(r, 50, 78),
          object(FINDS[Number(kind) % FINDS.length], 0, 0, 0.62),
          1,
          between(r, -30, 30),
        );
  return cell(
    shape(SHAPE, wash([0, light], [1, dark]), EDGE) +
      shape('M13 5H101L105 20Q80 14 57 20T9 20Z', isSpecial ? '#FFE9A8' : '#CFA46C') +
      count(9, speck).join('') +
      count(2, crack).join('') +
      (isSpecial ? count(4, star).join('') : find) +
      count(3, grass).join(''),
  );
}

export function boulder(): Drawing {
  const edge: Point[] = count(9, (i) => {
    const [x, y] = turn((i / 9) * 2 * Math.PI, 42 + (i % 3) * 4);
    return [57 + x, 58 + y * 0.94];
  });
  return cell(
    shape(SHAPE, '#4A3628', EDGE) +
      shape(blob(edge), wash([0, '#A7B0B2'], [1, '#5E686E']), EDGE) +
      shape('M26 44Q44 18 74 26Q56 30 46 46Q36 52 26 44Z', '#C6CED0') +
      stroked('M66 40L58 58L72 70L64 86M58 58L42 64', '#434C52', 3) +
      oval(84, 84, 10, 5, '#6F8A5A'),
  );
}

export function crater(): Drawing {
  const ray = (i: number) => at(57, 58, shape('M-7 -22L0 -48L7 -22Z', '#15100E', 'opacity=".85"'), 1, i * 36 + 8);
  return cell(
    count(10, ray).join('') +
      circle(57, 58, 30, glow([0, '#0D0A09'], [0.7, '#1F1613'], [1, '#3A271E'])) +
      pts('40 46, 72 50, 50 74, 66 70')
        .map(([x, y]) => circle(x, y, 3, seal[300], 'opacity=".9"'))
        .join(''),
  );
}

/** Steps that lead down into the light. */
export function passage(): Drawing {
  const step = (i: number) => {
    const inset = 14 + i * 7;
    return rect(
      inset,
      82 - i * 15,
      CELL - 2 * inset,
      15,
      `rgba(${120 + i * 28},${100 + i * 28},${70 + i * 20},1)`,
      2,
      EDGE,
    );
  };
  return cell(
    shape(SHAPE, gold[700], EDGE) +
      shape(bitten(9, 9, CELL - 18, CELL - 19, 8), '#2B1D16', EDGE) +
      count(5, step).join('') +
      circle(57, 26, 34, glow([0, '#FFF6D2', 0.95], [0.5, gold[300], 0.6], [1, gold[300], 0])),
  );
}

/** A stone altar before its light. */
export function altar(): Drawing {
  const ray = (i: number) => at(105, 92, shape('M0 -52L9 -100H-9Z', gold[100], 'opacity=".26"'), 1, i * 30);
  return {
    width: 210,
    height: 250,
    body:
      circle(105, 92, 92, glow([0, '#FFF3C8', 0.85], [0.6, gold[300], 0.4], [1, gold[300], 0])) +
      count(12, ray).join('') +
      shadow(105, 236, 190) +
      shape(polygon(pts('48 166, 162 166, 176 234, 34 234')), wash([0, '#A9B5A6'], [1, '#5F6C64']), EDGE) +
      rect(30, 152, 150, 18, wash([0, '#C2CCBC'], [1, '#8B988C']), 4, EDGE) +
      stroked('M56 182H154M50 226H160', lacquer[500], 2.4) +
      circle(40, 161, 4, paper[50]) +
      circle(170, 161, 4, paper[50]),
  };
}
