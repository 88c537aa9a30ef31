/** The track of the pet race: pieces that join above each other, its lines, and what falls onto it. */
import {
  at,
  between,
  blob,
  circle,
  type Drawing,
  edge,
  glow,
  oval,
  pts,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { type Effect, once } from '../../../art/effect';
import { burst, count, hill, turn } from '../../../art/marks';
import { bush, leaves, tree } from '../../../art/places/plants';
import { lamp } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, seal } from '../../../art/tokens';
import { petHead, pets } from './racers';

const [WIDTH, HIGH] = [720, 1580];
const [LEFT, RIGHT, LANE] = [105, 615, 170];
const EDGE = edge();

/** A fence's rope with lanterns, which goes on in the next piece. */
function railing(x: number, side: number): string {
  const posts = count(10, (i) => {
    const y = 79 + i * 158;
    const flag = shape(`M${x} ${y - 50}l${side * 30} 9l${-side * 30} 9Z`, i % 2 ? seal[500] : gold[300], EDGE);
    return flag + rect(x - 5, y - 52, 10, 58, '#8F6540', 3, EDGE) + circle(x, y - 54, 6, gold[300], EDGE);
  });
  const rope = count(
    10,
    (i) => `M${x} ${79 + i * 158 - 34}Q${x + side * 12} ${i * 158 + 124} ${x} ${79 + (i + 1) * 158 - 34}`,
  );
  const first = `M${x} -113Q${x + side * 12} -34 ${x} 45`;
  return stroked([first, ...rope].join(''), seal[700], 5) + posts.join('');
}

/** All that stands beside the track keeps off the joints. */
function verge(r: () => number, side: number): string {
  const middle = side < 0 ? 46 : WIDTH - 46;
  return count(7, (i) => {
    const y = 220 + i * 200 + between(r, -26, 26);
    const x = middle + between(r, -14, 14);
    const kind = r();
    if (kind < 0.36) return at(x, y, tree(r, r() < 0.5 ? leaves.fresh : leaves.deep, 0.62).body);
    if (kind < 0.72) return at(x, y, bush(r, leaves.fresh, r() < 0.6 ? '#F3B6C4' : '#FBE38E').body, 0.9);
    return at(x, y, lamp(0, 0, 1, true));
  }).join('');
}

/** `piece`: 1 or 2. */
export function track(piece: string): Drawing {
  const r = random(`racetrack${piece}`);
  const tufts = count(90, () => {
    const x = r() < 0.5 ? between(r, 4, LEFT - 12) : between(r, RIGHT + 12, WIDTH - 4);
    const y = between(r, 10, HIGH - 14);
    return stroked(`M${x} ${y}q-4 -9 -7 -11M${x} ${y}q1 -10 0 -14M${x} ${y}q4 -8 8 -10`, '#5F8F4C', 2.2);
  }).join('');
  const prints = count(130, () => {
    const [x, y] = [between(r, LEFT + 14, RIGHT - 14), between(r, 14, HIGH - 14)];
    return oval(x, y, between(r, 3, 16), between(r, 2, 5), r() < 0.5 ? '#D6B680' : '#F4E1B6', 'opacity=".8"');
  }).join('');
  const lanes = [1, 2].map((i) => {
    const x = LEFT + i * LANE;
    return count(20, (k) => rect(x - 4, k * 79 + 14, 8, 48, paper[50], 4, 'opacity=".72"')).join('');
  });
  const marks = count(2, (i) => {
    const y = 400 + i * 780;
    return count(3, (k) =>
      at(
        LEFT + LANE * (k + 0.5),
        y,
        shape('M-26 16L0 -12L26 16L26 34L0 8L-26 34Z', paper[50], 'opacity=".36"') +
          shape('M-26 -24L0 -52L26 -24L26 -6L0 -32L-26 -6Z', paper[50], 'opacity=".26"'),
      ),
    ).join('');
  }).join('');
  return {
    width: WIDTH,
    height: HIGH,
    body:
      rect(0, 0, WIDTH, HIGH, '#A9CB7C') +
      rect(0, 0, LEFT - 34, HIGH, '#93BC6B') +
      rect(RIGHT + 34, 0, WIDTH, HIGH, '#93BC6B') +
      tufts +
      rect(LEFT - 7, -4, RIGHT - LEFT + 14, HIGH + 8, '#A98658') +
      rect(LEFT, -4, RIGHT - LEFT, HIGH + 8, '#E8CF9C') +
      rect(LEFT + LANE, -4, LANE, HIGH + 8, '#EDD7A8') +
      prints +
      marks +
      lanes.join('') +
      railing(LEFT - 8, -1) +
      railing(RIGHT + 8, 1) +
      verge(r, -1) +
      verge(r, 1),
  };
}

/** Chequered, across all lanes. */
export const raceLine = (): Drawing => {
  const [width, size] = [RIGHT - LEFT, 17];
  const squares = count((width / size) * 3, (i) => {
    const [column, row] = [i % (width / size), Math.floor(i / (width / size))];
    return rect(column * size, row * size, size, size, (column + row) % 2 ? ink[900] : paper[50]);
  });
  return { width, height: size * 3, body: squares.join('') };
};

export const endFlag = (): Drawing => ({
  width: 130,
  height: 150,
  body:
    rect(100, 6, 10, 142, '#8F6540', 4, EDGE) +
    circle(105, 8, 8, gold[300], EDGE) +
    shape('M100 18Q72 8 52 22T6 22V82Q32 92 52 80T100 82Z', wash([0, seal[500]], [1, seal[700]]), EDGE) +
    text(54, 64, '終', { size: 40, color: paper[50], align: 'middle' }),
});

const petOf = (id: string) => pets[Number(id) - 1] ?? pets[0];

export const head = (id: string): Drawing => ({
  width: 96,
  height: 96,
  body: at(48, petOf(id) === 'hare' ? 66 : 56, petHead(petOf(id)), { hare: 0.8, fox: 0.94, tortoise: 1.1 }[petOf(id)]),
});

/** On the bar of the progress: the head in a drop whose tip tells the place. */
export const marker = (id: string): Drawing => ({
  width: 60,
  height: 74,
  body:
    shape('M30 73L15 52A27 27 0 1 1 45 52Z', [jade[500], gold[300], seal[500]][Number(id) - 1] ?? gold[300], EDGE) +
    circle(30, 29, 22, paper[50], EDGE) +
    at(30, petOf(id) === 'hare' ? 36 : 31, petHead(petOf(id)), petOf(id) === 'hare' ? 0.42 : 0.54),
});

const swirl = stroked('M-24 6Q-18 -20 4 -20Q22 -18 18 -2Q14 10 2 6M-22 16H14M-12 25H22', paper[50], 5.4);
const puddle =
  oval(0, 10, 27, 13, '#5A4632', EDGE) +
  oval(-6, 7, 12, 4, '#9B7B57') +
  stroked('M-14 -28L0 -17L14 -28M-14 -15L0 -4L14 -15', paper[50], 5.4);
const bell =
  shape('M-21 17Q-20 -20 0 -24Q20 -20 21 17Z', wash([0, '#FFE9A0'], [1, '#C8892C']), EDGE) +
  stroked('M-23 17H23', ink[900], 6) +
  circle(0, -27, 5, gold[300], EDGE) +
  stroked('M-13 0H13M-16 8H16', '#8F5A18', 2.6);
const signs = [swirl, puddle, bell];
const tones = [
  ['#8FD6E6', '#2E7D9A'],
  ['#D2B48C', '#7A5534'],
  ['#FFE08A', '#B0531E'],
];

export const skillIcon = (id: string): Drawing => {
  const i = Math.max(0, Number(id) - 1);
  return {
    width: 96,
    height: 96,
    body:
      rect(3, 3, 90, 90, wash([0, tones[i][0]], [1, tones[i][1]]), 20, `stroke="${lacquer[900]}" stroke-width="4"`) +
      rect(9, 9, 78, 78, 'none', 15, `stroke="${gold[300]}" stroke-width="2"`) +
      at(48, 50, signs[i], 1.14),
  };
};

/** Silk, drawn together by a cord. */
export const bag = (type: string): Drawing => {
  const i = Math.max(0, Number(type) - 1);
  return {
    width: 152,
    height: 168,
    body:
      shape(
        blob(pts('22 112, 34 76, 62 58, 90 58, 118 76, 130 112, 112 148, 76 158, 40 148')),
        wash([0, tones[i][0]], [1, tones[i][1]]),
        `stroke="${ink[900]}" stroke-width="3"`,
      ) +
      shape('M56 56Q36 34 44 20Q58 32 66 22Q76 12 86 22Q94 32 108 20Q116 34 96 56Z', tones[i][0], EDGE) +
      stroked('M52 58Q76 70 100 58', ink[900], 10) +
      stroked('M52 58Q76 70 100 58', gold[300], 6.4) +
      stroked('M98 60q14 10 10 28M94 62q6 12 0 26', seal[500], 4) +
      circle(76, 110, 33, paper[50], `${EDGE} opacity=".94"`) +
      circle(76, 110, 28, tones[i][1]) +
      at(76, 111, signs[i], 0.84),
  };
};

/** A step of the podium, seen a little from above. */
export const podium = (): Drawing => ({
  width: 200,
  height: 112,
  body:
    shape('M8 34V76Q100 128 192 76V34Z', wash([0, lacquer[700] ?? seal[700], 1], [1, lacquer[900]]), EDGE) +
    oval(100, 36, 92, 30, '#D9B36B', EDGE) +
    oval(100, 33, 80, 24, '#F3DDA6', `stroke="#A9792B" stroke-width="2"`) +
    stroked('M14 62Q100 112 186 62', gold[300], 4),
});

const wind = (t: number) =>
  count(7, (i) => {
    const [x, phase] = [-54 + i * 18, (t * 1.4 + i * 0.37) % 1];
    const y = -130 + phase * 150;
    return stroked(`M${x} ${y}v${30 + 12 * (i % 3)}`, i % 2 ? '#FFFFFF' : '#8FE6F4', 6, `opacity="${hill(phase)}"`);
  }).join('') + at(0, -60, circle(0, 0, 70, glow([0, '#BFF6FF', 0.6], [1, '#BFF6FF', 0])), 0.6 + 0.6 * hill(t));

const mud = (t: number) =>
  oval(0, -4, 66 * Math.min(1, t * 3), 22 * Math.min(1, t * 3), '#5A4632', `opacity="${1 - t * t}"`) +
  count(9, (i) => {
    const [x, y] = turn(Math.PI + (i / 8) * Math.PI, 20 + 70 * t);
    return circle(x, y * 1.1 + 90 * t * t - 10, 9 * (1 - t * 0.7), i % 2 ? '#7A5C40' : '#5A4632', EDGE);
  }).join('');

const guard = (t: number) =>
  at(
    0,
    -58,
    shape(
      'M-62 62Q-60 -50 0 -66Q60 -50 62 62Z',
      wash([0, '#FFF3B8'], [1, '#E9A83A']),
      `opacity="${0.55 * hill(t)}" stroke="#FFF3B8" stroke-width="6"`,
    ) + stroked('M-68 62H68', '#FFE08A', 8, `opacity="${hill(t)}"`),
    0.8 + 0.3 * Math.min(1, t * 3),
  ) + at(0, -60, burst(t, '#FFE08A', 'guard'), 0.6);

const SIZE = { width: 260, height: 260, origin: [130, 190] as [number, number], align: 0 };

export const raceEffects: Record<string, Effect> = {
  race_fast: once(wind, 16, 1, SIZE),
  race_slow: once(mud, 16, 1, SIZE),
  race_shield: once(guard, 16, 1, SIZE),
};
