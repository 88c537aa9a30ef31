// The mine: a cave behind a mountain, where stone glows in the rock.
import {
  at,
  between,
  blob,
  circle,
  type Drawing,
  glow,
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
import { object } from '../../../art/object';
import { lamp, shadow } from '../../../art/scenery';
import { gold, ink, lacquer } from '../../../art/tokens';

const EDGE = `stroke="${ink[900]}" stroke-width="3" stroke-linejoin="round"`;
const [WIDTH, HEIGHT] = [720, 1640];
/** The tracks lie here; the panel covers what is below. */
const FLOOR = 1046;
const ROCK = ['#4A4460', '#5C5474', '#38334C'];

/** A rough ring of rock: what lies between the cave's mouth and the picture's edge. */
function rim(seed: string, inner: number, fill: string): string {
  const r = random(seed);
  const edge: Point[] = count(26, (i) => {
    const [x, y] = turn((i / 26) * 2 * Math.PI, 1);
    const reach = inner + between(r, -26, 26);
    return [360 + x * reach * 0.86, 760 + y * reach * 1.32];
  });
  return `<path fill-rule="evenodd" d="M0 0H${WIDTH}V${HEIGHT}H0Z${blob(edge)}" fill="${fill}" ${EDGE}/>`;
}

/** Crystals that grow out of one point. */
function crystals(x: number, y: number, size: number, seed: string): string {
  const r = random(seed);
  const tones = [
    ['#B78FE0', '#7B54A6'],
    ['#8FB7F0', '#4B6FA8'],
    ['#F0CC6A', '#B58B47'],
  ];
  const [light, dark] = pick(r, tones);
  const shard = (i: number) => {
    const height = between(r, 50, 120) * (1 - Math.abs(i - 2) * 0.16);
    const body =
      shape(polygon(pts(`-15 0, -13 ${-height * 0.74}, 0 ${-height}, 13 ${-height * 0.74}, 15 0`)), dark, EDGE) +
      shape(polygon(pts(`-13 ${-height * 0.74}, 0 ${-height}, 2 0, -15 0`)), light);
    return at((i - 2) * 19, 0, body, 1, (i - 2) * 15 + between(r, -5, 5));
  };
  return at(
    x,
    y,
    circle(0, -40, 110, glow([0, light, 0.5], [1, light, 0])) + [0, 4, 1, 3, 2].map(shard).join(''),
    size,
  );
}

/** Props of wood that keep the roof up. */
const beam = (x: number) =>
  rect(x - 17, 530, 34, FLOOR - 510, wash([0, '#8F5A38'], [1, '#5B3A22']), 4, EDGE) +
  stroked(`M${x - 6} 560V${FLOOR - 20}M${x + 7} 620V${FLOOR - 60}`, '#4A2A18', 2.4);

function mineCart(x: number, y: number): string {
  const wheel = (left: number) => circle(left, -12, 15, '#565E6C', EDGE) + circle(left, -12, 5, gold[300]);
  const heap = pts('-52 -96, -22 -104, 10 -100, 42 -96, -36 -120, -4 -126, 28 -118').map(([a, b]) =>
    object('stone', a, b, 0.85),
  );
  const body =
    shadow(0, 0, 210) +
    heap.join('') +
    shape('M-88 -92H88L68 -24H-68Z', wash([0, '#7C8388'], [1, '#474E58']), EDGE) +
    stroked('M-80 -76H80M-74 -42H74', ink[900], 2.4) +
    count(5, (i) => circle(-60 + i * 30, -59, 3.4, gold[300])).join('') +
    wheel(-42) +
    wheel(42);
  return at(x, y, body, 1.1);
}

export function cave(): Drawing {
  const r = random('mine');
  const veins = count(40, () => {
    const [x, y] = [between(r, 20, 700), between(r, 230, 1080)];
    const isRock = Math.hypot((x - 360) / 0.86, (y - 760) / 1.32) > 480;
    return isRock ? object(pick(r, ['ore', 'stone']), x, y, between(r, 0.5, 1)) : '';
  });
  const lights = count(40, () =>
    circle(between(r, 120, 600), between(r, 540, 1000), between(r, 1.6, 4), gold[100], 'opacity=".7"'),
  );
  const sleepers = count(9, (i) => rect(-20 + i * 92, FLOOR + 10, 64, 16, '#6E3B26', 4, EDGE));
  const body =
    rect(0, 0, WIDTH, HEIGHT, '#1B1830') +
    circle(360, 790, 470, glow([0, '#FFE9A8', 0.95], [0.32, '#C58BD0', 0.7], [1, '#3B2E62', 0])) +
    crystals(360, 1010, 3.6, 'great') +
    crystals(196, 1040, 1.9, 'left') +
    crystals(536, 1040, 2, 'right') +
    lights.join('') +
    rim('far rock', 385, ROCK[1]) +
    rim('near rock', 440, ROCK[0]) +
    veins.join('') +
    beam(66) +
    beam(654) +
    rect(18, 512, 684, 40, wash([0, '#A0683C'], [1, '#6E3B26']), 6, EDGE) +
    stroked('M34 526H690M60 540H640', '#5B3A22', 2.4) +
    [150, 570]
      .map(
        (x) =>
          stroked(`M${x} 552v34`, ink[900], 3) +
          circle(x, 620, 90, glow([0, '#FFB45A', 0.55], [1, '#FFB45A', 0])) +
          object('lantern', x, 616, 1.5),
      )
      .join('') +
    rect(0, FLOOR - 10, WIDTH, HEIGHT, wash([0, ROCK[2]], [1, '#1E1A2C'])) +
    sleepers.join('') +
    stroked(`M0 ${FLOOR + 6}H720M0 ${FLOOR + 28}H720`, '#8E959B', 6) +
    mineCart(592, FLOOR + 10) +
    at(128, FLOOR + 10, hero(110107), 1.2) +
    object('pick', 206, FLOOR - 60, 1.8) +
    lamp(30, FLOOR + 12, 1.3, true) +
    rect(0, 0, WIDTH, 240, wash([0, lacquer[900], 0.85], [1, lacquer[900], 0]));
  return { width: WIDTH, height: HEIGHT, body };
}

const picture = (size: number, body: string): Drawing => ({
  width: size,
  height: size,
  body: at(size / 2, size / 2, body),
});

export const ironPick = () => picture(104, object('pick', 0, 0, 1.6));
/** The same pick with a head of gold. */
export const goldPick = () =>
  picture(
    104,
    circle(0, 0, 50, glow([0, gold[300], 0.55], [1, gold[300], 0])) +
      at(0, 0, object('pick', 0, 0).replaceAll('#C3CDD0', '#FFD65A'), 1.6),
  );

export const stoneMark = () => picture(64, object('stone', 0, 0, 1.1));

/** Where the player's stones are counted. */
export const counter = (): Drawing => ({
  width: 300,
  height: 64,
  body:
    rect(6, 8, 288, 48, wash([0, '#54292B'], [1, lacquer[900]]), 24, EDGE) +
    rect(12, 14, 276, 36, 'none', 18, `stroke="${gold[500]}" stroke-width="1.6"`),
});
