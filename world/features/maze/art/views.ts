/** The map of all mazes, the pictures over their entrances, and the grades. */
import {
  at,
  between,
  circle,
  type Drawing,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { alpha, d, times } from '../../../art/places/land';
import { disc, moods, mountains } from '../../../art/scene';
import { ink, jade, paper, seal } from '../../../art/tokens';
import { rowsOf } from '../../../sheets';
import { mapView } from '../../pve/art/map';
import { abyss } from './abyss';

const [WIDTH, HEIGHT] = [720, 1580];

/** Round clouds that lie on each other like scales. */
function seaOfClouds(y: number, size: number, color: string, seed: string): string {
  const r = random(seed);
  let puffs = '';
  for (let x = -size; x < WIDTH + size; x += size * between(r, 0.7, 1.2)) {
    const [cy, reach] = [y + between(r, -0.2, 0.2) * size, size * between(r, 0.6, 0.95)];
    puffs +=
      circle(x, cy, reach, wash([0, color], [0.55, color, 0.7], [1, color, 0])) +
      stroked(
        d`M${x - reach * 0.7} ${cy - reach * 0.7}A${reach} ${reach} 0 0 1 ${x + reach * 0.7} ${cy - reach * 0.7}`,
        paper[50],
        3,
        alpha(0.7),
      );
  }
  return puffs;
}

export function mazeMap(): Drawing {
  const { dusk } = moods;
  const banks = times(9, (i) => seaOfClouds(560 + i * 122, 74 + i * 7, i % 2 ? '#E9D9C6' : '#D9CBC4', `sea${i}`));
  return {
    width: WIDTH,
    height: HEIGHT,
    body:
      rect(0, 0, WIDTH, HEIGHT, wash([0, '#51485F'], [0.2, '#B7808A'], [0.34, '#F0C9A0'], [1, '#B9A9AE'])) +
      disc(500, 366, 118, dusk, 'mazes') +
      mountains(WIDTH, 470, 260, '#5B4A63', 'mazesFar', { alpha: 0.4, peaks: 5 }) +
      mountains(WIDTH, 560, 210, '#4B3A56', 'mazesNear', { alpha: 0.7, peaks: 4 }) +
      banks.join(''),
  };
}

/** One of the stones that lead from isle to isle. */
export const step = (): Drawing => ({
  width: 12,
  height: 12,
  body: circle(6, 6, 4.6, paper[50], `stroke="${ink[700]}" stroke-width="1.4"`),
});

/** A look into the first rooms, or into the abyss of a maze that has none yet. */
export function entryView(id: string): Drawing {
  const [width, height] = [624, 236];
  const depth = abyss(id);
  const room = rowsOf('mazeRoom').find(({ maze }) => maze === Number(id));
  const view = room ? mapView(room.map!, [540, 440], width, height, 0.62).body : '';
  const shade = rect(0, 0, width, height, wash([0, ink[900], 0.1], [0.6, ink[900], 0], [1, ink[900], 0.55]));
  return { width, height, body: at(-100, -560, depth.body) + view + shade };
}

const GRADES = ['丙', '丙', '乙', '甲'];

/** A seal with the grade, pressed a little askew. */
export function grade(mark: string): Drawing {
  const score = Number(mark) || 0;
  const color = [ink[500], ink[500], jade[500], seal[500]][score];
  const body =
    circle(120, 120, 104, 'none', `stroke="${color}" stroke-width="11"`) +
    circle(120, 120, 88, color, alpha(0.92)) +
    text(120, 120, GRADES[score], { size: 112, color: paper[50], align: 'middle' }) +
    shape(ribbon(pts('40 190, 90 214, 160 212, 206 180'), [2, 9, 8, 1]), color, alpha(0.6));
  return { width: 240, height: 240, body };
}
