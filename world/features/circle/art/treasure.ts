// The treasure hunt: its painting, the large compass, and the mound with what lies below it.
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
  pts,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count, turn } from '../../../art/marks';
import { object } from '../../../art/object';
import { landscape, mistBand, moods } from '../../../art/scene';
import { ledge, pine, reeds, shadow, stone } from '../../../art/scenery';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';

const EDGE = `stroke="${ink[900]}" stroke-width="3" stroke-linejoin="round"`;
const GROUND = 628;

/** On a hill at daybreak: somebody has followed his compass, and digs. */
export function hunt(mood = moods.dawn): Drawing {
  const heap = (x: number, y: number, size: number) =>
    at(x, y, shape('M-60 0Q-48 -44 0 -50Q48 -44 60 0Z', wash([0, '#B58A58'], [1, '#6E4E30']), EDGE), size);
  const marks = pts('216 640, 254 634, 294 634, 332 640').map(([x, y]) => oval(x, y, 7, 3, seal[500]));
  const body =
    landscape(720, 900, mood, 'circle-hunt', 0.62, { x: 560, y: 430, r: 124 }) +
    mistBand(260, 640, 460, mood.mist, 'circle-hunt', 0.4) +
    ledge(480, GROUND - 6, 700, mood, 'circle-hunt') +
    pine(704, GROUND, 1.7, mood, 'circle-hunt') +
    reeds(392, GROUND + 2, 0.8, mood, 'circle-hunt') +
    shadow(610, GROUND + 6, 200) +
    heap(650, GROUND + 6, 0.9) +
    object('chest', 604, GROUND - 18, 1.9) +
    marks.join('') +
    at(498, GROUND + 12, hero(110113), 1.04) +
    object('pick', 548, GROUND - 60, 1.5) +
    stone(430, GROUND + 12, 0.7, 'circle-hunt');
  return { width: 720, height: 680, body };
}

/** Rings of bronze around a painted plate. */
export function dial(): Drawing {
  const names = ['北', '東北', '東', '東南', '南', '西南', '西', '西北'];
  const ring = (radius: number, color: string, width: number) =>
    circle(0, 0, radius, 'none', `stroke="${color}" stroke-width="${width}"`);
  const signs = names.map((name, i) => {
    const [x, y] = turn((i / 8) * 2 * Math.PI - Math.PI / 2, 206);
    const main = name.length === 1;
    return text(x, y + (main ? 16 : 9), name, {
      size: main ? 44 : 24,
      align: 'middle',
      color: main ? seal[700] : lacquer[500],
    });
  });
  const ticks = count(72, (i) =>
    at(0, 0, stroked(`M0 -166v${i % 9 ? (i % 3 ? 7 : 12) : 20}`, ink[700], i % 9 ? 2 : 4), 1, i * 5),
  );
  const petals = count(8, (i) =>
    at(
      0,
      0,
      shape(i % 2 ? 'M0 -100L9 -18H-9Z' : 'M0 -138L15 -22H-15Z', i % 2 ? gold[500] : '#D8B277', EDGE),
      1,
      i * 45,
    ),
  );
  const body =
    circle(0, 10, 272, ink[900], 'opacity=".4"') +
    circle(0, 0, 272, wash([0, gold[300]], [1, gold[700]]), EDGE) +
    ring(262, lacquer[500], 4) +
    circle(0, 0, 248, glow([0, paper[50]], [0.8, paper[200]], [1, '#D9C08C']), EDGE) +
    ring(168, gold[700], 3) +
    ticks.join('') +
    petals.join('') +
    signs.join('');
  return { width: 560, height: 560, body: at(280, 280, body) };
}

export const needle = (): Drawing => ({
  width: 72,
  height: 380,
  body:
    shape('M36 6L58 190H14Z', wash([0, seal[300]], [1, seal[700]]), EDGE) +
    shape('M36 374L58 190H14Z', wash([0, ink[500]], [1, ink[700]]), EDGE) +
    stroked('M36 20V360', paper[50], 2.4, 'opacity=".6"'),
});

export const hub = (): Drawing => ({
  width: 72,
  height: 72,
  body: circle(36, 36, 32, wash([0, gold[100]], [1, gold[500]]), EDGE) + circle(36, 36, 12, seal[500], EDGE),
});

/** A clearing in the light. */
export function clearing(): Drawing {
  const r = random('clearing');
  const tuft = () => {
    const [x, y] = turn(between(r, 0.15, Math.PI - 0.15), between(r, 150, 236));
    return stroked(
      `M${x} ${120 + y * 0.34}q-5 -16 -11 -19M${x} ${120 + y * 0.34}q1 -18 3 -24M${x} ${120 + y * 0.34}q6 -13 13 -15`,
      '#6F8A3E',
      4,
    );
  };
  const body =
    circle(0, 0, 262, glow([0, '#FFF3C8', 0.95], [0.6, gold[300], 0.55], [1, gold[300], 0])) +
    circle(0, -10, 226, glow([0, '#FBE3B0'], [1, '#E8A85A']), `stroke="${gold[100]}" stroke-width="5"`) +
    oval(0, 176, 248, 70, wash([0, '#B58A58'], [1, '#5B3F2A']), EDGE) +
    count(18, tuft).join('');
  return { width: 540, height: 540, body: at(270, 270, body) };
}

const clods = (seed: string, places: string) => {
  const r = random(seed);
  const clod = ([x, y]: Point) => {
    const edge = count(6, (i): Point => {
      const [a, b] = turn((i / 6) * 2 * Math.PI, between(r, 9, 17));
      return [x + a, y + b * 0.8];
    });
    return shape(blob(edge), pick(r, ['#9A7448', '#7B5636', '#B58A58']), EDGE);
  };
  return pts(places).map(clod).join('');
};

export const mound = (): Drawing => ({
  width: 400,
  height: 280,
  body:
    shape(
      'M12 246Q52 96 132 66Q200 26 268 66Q348 96 388 246Q200 288 12 246Z',
      wash([0, '#C69A64'], [1, '#6E4E30']),
      EDGE,
    ) +
    stroked(
      'M96 150Q140 120 178 142M210 100Q250 96 274 124M150 214Q200 190 262 212M292 176Q318 172 336 196',
      '#5B3F2A',
      4,
    ) +
    clods('mound', '70 236, 128 254, 204 262, 282 254, 334 234, 206 58') +
    stroked('M188 56q-6 -22 -16 -28M196 52q2 -24 10 -34M206 58q12 -14 24 -16', '#6F8A3E', 5),
});

export const pit = (): Drawing => ({
  width: 400,
  height: 240,
  body:
    oval(200, 150, 188, 78, '#8A6240', EDGE) +
    oval(200, 144, 146, 54, glow([0, '#FFE9A8'], [0.5, '#8A5A2C'], [1, '#1C130F']), EDGE) +
    clods('pit', '30 150, 62 196, 120 218, 202 226, 286 216, 344 192, 372 148, 60 104, 342 104'),
});

export const shovel = (): Drawing => ({
  width: 120,
  height: 200,
  body: at(
    60,
    100,
    rect(-6, -86, 12, 110, wash([0, '#A0683C'], [1, '#6E3B26']), 4, EDGE) +
      rect(-22, -94, 44, 13, '#8F5A38', 6, EDGE) +
      shape('M-26 20H26V52Q22 84 0 96Q-22 84 -26 52Z', wash([0, '#B9C2C6'], [1, '#6B747A']), EDGE) +
      stroked('M0 30V78', '#565E6C', 3),
    1,
    24,
  ),
});
