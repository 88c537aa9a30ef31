// The festival's kitchen: the stove and its steam, the cook, what he cooks with, and the dishes.

import {
  at,
  between,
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
  wash,
} from '../../../art/draw';
import { drifting } from '../../../art/heads';
import { hero } from '../../../art/hero';
import { object } from '../../../art/object';
import { type Mood, mistBand, moods } from '../../../art/scene';
import { lamp, ledge } from '../../../art/scenery';
import { gold, ink, lacquer } from '../../../art/tokens';
import { stage, street } from './paintings';

const EDGE = edge();
const CHINA = '#F4F1E6';

/**
 * The same mood goes to the stage and to the ledge, so that both stand in one light; without an
 * argument it is dusk.
 */
export const courtyard = (mood: Mood = moods.dusk): Drawing =>
  stage(
    'newyear-kitchen',
    mood,
    { x: 360, y: 720, r: 190 },
    drifting('newyear-kitchen', ['lantern', 'cloud', 'lantern'], '80 260, 300 190, 590 330, 540 440, 130 470'),
    street(1000, 'kitchen', [
      [60, 1.35, 2],
      [360, 1.1, 1],
      [670, 1.4, 2],
    ]),
    ledge(360, 1030, 1500, mood, 'newyear-kitchen'),
    ...pts('40 1080, 684 1080').map(([x, y]) => lamp(x, y, 1.5, true)),
  );

/**
 * The glow reaches zero at radius 306, inside the half width of 310, so no cut edge shows.
 */
export const light = (): Drawing => ({
  width: 620,
  height: 620,
  body: circle(310, 310, 306, glow([0, '#FFE7A8', 0.9], [0.5, '#FFC45E', 0.4], [1, '#FFC45E', 0])),
});

export const cloud = (): Drawing => ({
  width: 360,
  height: 140,
  body: mistBand(0, 40, 320, '#FFF6E2', 'kitchen', 0.9),
});

/** Brickwork with a fire in it, and a steamer of three tiers on top. */
export function stove(): Drawing {
  // Four courses, each 32 high, from 168 down to 296. Every second one moves its joints by 30,
  // about half a brick of 58, and the last joint at 476 still ends before the wall does at 498.
  const bricks = Array.from({ length: 4 }, (_, line) =>
    stroked(
      `M22 ${168 + line * 32}H498${Array.from({ length: 8 }, (_, i) => `M${40 + i * 58 + (line % 2) * 30} ${168 + line * 32}v32`).join('')}`,
      '#7A4A38',
      2,
      'opacity=".6"',
    ),
  ).join('');
  // The 34 of height is what makes the tiers stack without a gap: `tier(92)` ends at 126, the top
  // of the slab, and `tier(58)` ends at 92.
  const tier = (y: number) =>
    rect(150, y, 220, 34, wash([0, '#E2BE78'], [1, '#B98A45']), 6, EDGE) +
    stroked(`M150 ${y + 9}H370M150 ${y + 26}H370`, '#8A6230', 2.4);
  return {
    width: 520,
    height: 300,
    body:
      rect(18, 142, 484, 156, wash([0, '#C98566'], [1, '#8E5440']), 10, EDGE) +
      bricks +
      rect(4, 126, 512, 24, wash([0, '#D9C9A8'], [1, '#A99672']), 8, EDGE) +
      shape('M196 298V244Q196 200 260 200Q324 200 324 244V298Z', '#2E1713', EDGE) +
      circle(260, 282, 60, glow([0, '#FFE07A'], [0.5, '#F0742E', 0.8], [1, '#F0742E', 0])) +
      tier(92) +
      tier(58) +
      shape('M146 60Q260 4 374 60Z', wash([0, '#F0D498'], [1, '#C69A52']), EDGE) +
      circle(260, 30, 8, lacquer[500], EDGE) +
      object('bowl', 74, 98, 1.3) +
      object('gourd', 446, 92, 1.3),
  };
}

export function steam(frame: string): Drawing {
  // Five frames make one round: frame 5 would look like frame 0 again.
  const phase = Number(frame) / 5;
  // Seeded anew for every frame, so that the puffs are the same ones and just the phase moves
  // them.
  const r = random('steam');
  const puffs = Array.from({ length: 14 }, () => {
    // How far the puff has risen, from 0 up to 1. At 0.5 it stands at y = 215 with radius 52 and
    // half its strength. It is fully clear as it nears 1, so its return to the bottom goes unseen.
    // Each frame lifts a puff by 66.
    const up = (r() + phase) % 1;
    const x = 210 + between(r, -70, 70) + Math.sin(up * 5 + r() * 6) * 40 * (0.4 + up);
    return circle(x, 380 - up * 330, 30 + up * 44, glow([0, '#FFFDF4', 0.85 * (1 - up)], [1, '#FFFDF4', 0]));
  });
  return { width: 420, height: 400, body: puffs.join('') };
}

export const cook = (): Drawing => ({
  width: 460,
  height: 690,
  body: at(230, 670, hero(110106, { pen: 1.3 }), 3.1),
});

/** What lies on the plate. */
export const food = {
  // All the foods are drawn around (0, 0), where `dish` has its plate, and leave the colour to the
  // caller.
  fish: (color: string) =>
    shape('M-22 3Q-8 -13 12 0L24 -9Q20 3 24 13L12 6Q-8 17 -22 3Z', color, EDGE) +
    circle(-14, 1, 1.8, ink[900]) +
    stroked('M-4 -5q4 7 0 13M4 -4q3 5 0 10', ink[900], 1.4, 'opacity=".5"'),
  shrimp: (color: string) =>
    [-11, 3, 15]
      .map((x) =>
        at(
          x,
          2,
          shape('M-8 8Q-12 -10 4 -10Q12 -8 8 0Q0 -6 -1 8Z', color, EDGE) +
            stroked('M-5 0l7 -2M-6 4l6 -1', '#FCEBD8', 1.6),
        ),
      )
      .join(''),
  crab: (color: string) =>
    stroked('M-13 6l-10 6M-13 1l-12 0M13 6l10 6M13 1l12 0', color, 4) +
    oval(0, 2, 15, 11, color, EDGE) +
    circle(-20, -8, 6, color, EDGE) +
    circle(20, -8, 6, color, EDGE) +
    circle(-5, -3, 1.8, ink[900]) +
    circle(5, -3, 1.8, ink[900]),
};

/**
 * From the bottom up: plate, sauce, food, garnish, and the steam last. The garnish always falls on
 * the same five spots.
 */
const dish = (kind: keyof typeof food, color: string, sauce: string, garnish: string) =>
  oval(0, 12, 31, 14, CHINA, EDGE) +
  oval(0, 11, 24, 9, sauce) +
  food[kind](color) +
  pts('-10 14, 2 16, 12 13, -2 -10, 8 -8')
    .map(([x, y]) => circle(x, y, 2, garnish))
    .join('') +
  stroked('M-10 -18q5 -5 0 -10M8 -19q5 -5 0 -10', '#E4DAC2', 2.2);

/**
 * The place in this list is the dish's number, for `things` as for `photo`; a new dish belongs at
 * the end.
 */
const dishes = [
  dish('fish', '#E0603C', '#C23B22', '#6FA552'),
  dish('fish', '#C9BFA2', '#6B4A2E', '#2E211C'),
  dish('shrimp', '#EE8A5A', '#E9C77A', '#3F7A46'),
  dish('crab', '#E27A2E', '#8A4A2C', '#F2D26B'),
  dish('fish', '#E89A6A', '#E6C36A', '#C5341E'),
  dish('fish', '#D9CDB0', '#B2281C', '#2E211C'),
];

/**
 * `more` is laid over the contents and uses the pot's own coordinates, with the mouth around y =
 * -6.
 */
const pot = (inside: string, more: string) =>
  shape('M-24 -6H24Q22 22 0 24Q-22 22 -24 -6Z', CHINA, EDGE) +
  stroked('M-20 8Q0 16 20 8', '#31506E', 2) +
  oval(0, -6, 24, 9, inside, EDGE) +
  more;
/**
 * Six grains that all lie within the pot's mouth, 24 to each side and 9 up and down.
 */
const dots = (color: string, size = 2.6) =>
  pts('-14 -7, -6 -10, 2 -5, 10 -9, 15 -5, -3 -3')
    .map(([x, y]) => circle(x, y, size, color))
    .join('');

const jars = [
  shape('M-16 6Q-10 -12 6 -8Q24 -6 20 8Q10 20 -6 16Q-18 16 -16 6Z', '#DDB36A', EDGE) +
    stroked('M-8 0q4 5 10 3M4 -6q6 2 8 8', '#9A7436', 2) +
    circle(-16, -8, 8, '#DDB36A', EDGE),
  stroked('M-12 24Q-8 0 -18 -22M0 24Q0 0 0 -26M12 24Q8 0 18 -22', '#5E9553', 6) +
    stroked('M-12 24V10M0 24V8M12 24V10', '#F4F1E6', 6) +
    stroked('M-16 8H16', gold[500], 4),
  pot('#4A231A', ''),
  pot('#E9DFC8', dots('#A4372A')),
  pot('#C9B48C', dots('#2A1E1A', 3.4)),
  pot('#E0A84A', stroked('M-10 -7h20', '#FBE9B8', 2)),
];

/**
 * Numbered from 1 in list order: `dish1` to `dish6` and `seasoning1` to `seasoning6`. The values
 * are bare bodies around (0, 0) without width or height, so whoever uses them must place and scale
 * them.
 */
export const things = Object.fromEntries([
  ...dishes.map((body, i) => [`dish${i + 1}`, body]),
  ...jars.map((body, i) => [`seasoning${i + 1}`, body]),
]);

/**
 * `id` is the dish's number as text and must be 1 to 6. At 2.3 times the size the plate reaches
 * about 71 to each side, within the 80 there are, and the middle sits at 88 to leave room for the
 * steam.
 */
export const photo = (id: string): Drawing => ({
  width: 160,
  height: 160,
  body: at(80, 88, dishes[Number(id) - 1], 2.3),
});
