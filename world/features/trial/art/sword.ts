/*
 * Draws the scenes for training with the sword, in a bronze and an iron kind, and the loose parts
 * of a countdown between waves. Each scene is a string put together from back to front with the
 * shared art helpers and returned with the size it was laid out for. The kind comes in as a
 * string: "1" chooses the bronze side, and anything else falls to the other. Nothing is kept
 * between calls.
 */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  type Point,
  pts,
  random,
  ribbon,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { times } from '../../../art/places/land';
import { disc, landscape, mistBand, moods } from '../../../art/scene';
import { bamboo, house, lamp, pine } from '../../../art/scenery';
import { gold, ink, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';
import { blade, dummy, flag, wall, yard } from './props';

const WIDTH = 720;
export const BRONZE = '#C98B3E';
export const IRON = '#8896A2';

/** The lane of the bronze men by day, the iron tower by night. */
const moodOf = (type: string) => (type === '1' ? moods.dawn : moods.night);

/** Over the stages of a kind. The lowest stage shows only its lower half. */
export function trainingHall(type: string, height = 660): Drawing {
  const mood = moodOf(type);
  const isLane = type === '1';
  const metal = isLane ? BRONZE : IRON;
  const hall = isLane
    ? house(400, 530, 1.75, 'lane', { floors: 2, sign: '銅人巷' })
    : house(400, 530, 1.6, 'iron', { floors: 4, sign: '鐵衣樓', lit: true });
  // The yard starts at 520, so `height` has to be greater than that. The hall, the dummies and the
  // hero are painted after wall and yard, in order of nearness.
  const body =
    landscape(WIDTH, 700, mood, `hall${type}`, 0.6, { x: isLane ? 520 : 200, y: 250, r: 120 }) +
    (isLane ? bamboo(90, 480, 1.5, mood, type) : pine(96, 490, 1.4, mood, type)) +
    pine(670, 490, 1.2, mood, `${type}b`) +
    wall(WIDTH, 520, 70) +
    yard(WIDTH, 520, height, isLane ? '#E3D6B6' : '#66767E') +
    hall +
    flag(190, 540, 1.2, isLane ? '練劍' : '百煉') +
    (isLane ? '' : lamp(610, 540, 1.2, true)) +
    pts('46 560, 126 572, 590 572, 672 560')
      .map(([x, y]) => dummy(x, y, 0.95, metal))
      .join('') +
    blade(240, 566, 0.45, -8) +
    at(496, 584, hero(isLane ? 3 : 7), 0.72);
  return { width: WIDTH, height, body };
}

/** Behind whoever leads the last wave of a stage. */
export function stageGround(type: string, width = 200, height = 202): Drawing {
  // Unlike the hall, which turns to night, the second kind is shown here by day, on a copy of the
  // mood with a golden disc. The shared mood itself stays unchanged.
  const mood = type === '1' ? moods.dawn : { ...moods.day, disc: gold[300] };
  const view =
    landscape(width, height * 1.2, mood, `stage${type}`, 0.62, { x: 100, y: 84, r: 62 }) +
    yard(width, 168, height, '#E3D6B6') +
    mistBand(-30, 140, 130, mood.mist, type, 0.7);
  // The frame is inset by half its stroke, 1 for a width of 2, so the whole line stays inside the
  // picture. It is added outside the clipping.
  const frame = stroked(bitten(1, 1, width - 2, height - 2, 9), gold[700], 2);
  return { width, height, body: clipped(bitten(0, 0, width, height, 10), view) + frame };
}

const around = (i: number, count: number, reach: number): Point => {
  // Counted from the top and clockwise: of 12 places, i = 0 lies at (0, -reach) and i = 3 at
  // (reach, 0).
  const angle = (i / count) * 2 * Math.PI;
  return [Math.sin(angle) * reach, -Math.cos(angle) * reach];
};

/** Of the countdown between two waves. */
export const waveParts: Record<string, (() => Drawing) | undefined> = {
  // A blade has its point at the origin, and turning it by i × 30 degrees matches its place on the
  // circle, so the hilts face outward. They reach 126 + 0.32 × 203, about 191, within the 194 from
  // the middle to the edge. Change the count and the 30 must change with it.
  disc: () => ({
    width: 388,
    height: 388,
    body: at(
      194,
      194,
      disc(0, 0, 120, moods.dusk, 'wave') + times(12, (i) => blade(...around(i, 12, 126), 0.32, i * 30)).join(''),
    ),
  }),
  ring: () => ({
    width: 412,
    height: 412,
    body: circle(206, 206, 150, 'none', `stroke="${gold[100]}" stroke-width="8"`),
  }),
  band: () => ({
    width: 720,
    height: 170,
    body:
      shape(
        ribbon(pts('10 96, 150 88, 380 84, 600 82, 712 88'), [8, 112, 128, 104, 4]),
        wash([0, ink[900]], [1, ink[700]]),
        'opacity=".94"',
      ) + shape(ribbon(pts('120 156, 380 154, 640 142'), [1, 8, 1]), seal[500]),
  }),
  sparks() {
    // Made anew with a fixed seed on each call. Each spark takes three draws, in the order x, y,
    // radius.
    const r = random('sparks');
    const spark = () => circle(between(r, 10, 690), between(r, 10, 230), between(r, 1.5, 4), gold[100], 'opacity=".8"');
    return { width: 700, height: 240, body: times(36, spark).join('') };
  },
};
