/** The small pictures of the air war: what falls, what the hero has, and what is announced. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  pts,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
  washAcross,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { count, turn } from '../../../art/marks';
import { object, objects } from '../../../art/object';
import { landscape, mistBand, moods } from '../../../art/scene';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { bitten } from '../../../art/ui';

/**
 * The body is drawn around its own middle: `at` moves the origin to half the width and height, so
 * shapes passed here use negative as well as positive coordinates. In a box of 76 the origin lands
 * at 38, and a circle of radius 34 still has room for its edge.
 */
const centred = (width: number, height: number, body: string): Drawing => ({
  width,
  height,
  body: at(width / 2, height / 2, body),
});

/** Drops are jade in gold: nothing that hurts has these colours. */
const coin = (mark: string) =>
  centred(
    76,
    76,
    circle(0, 0, 34, gold[300], edge(2.4, '#5E4214')) +
      circle(0, 0, 27, wash([0, '#5FBF9F'], [1, '#1F6B56']), edge(2, '#124536')) +
      mark,
  );
/**
 * Strokes one path twice, the dark green one 4 wider and first, so that 2 units of it show on
 * either side of the pale line. At the default width that is 9 under 5; in the other order the
 * pale line would vanish.
 */
const white = (d: string, width = 5) => stroked(d, '#0F3A2E', width + 4) + stroked(d, paper[50], width);
/**
 * The keys serve both as file names and as what `award` looks up. `Object.keys` lists the whole
 * numbers first in rising order, then `up_level`, wherever they stand here.
 */
const AWARDS: Record<string, string> = {
  1: at(0, 0, white('M0 -17V10M-8 6H8M0 10V17'), 1, 45),
  2: white('M-9 -15H9V15H-9ZM-4 -7H4M-4 1H4M-4 8H4', 3.4),
  3: white('M-7 6a8 8 0 1 1 .1 0M8 -7a7 7 0 1 1 -.1 0', 4),
  4: shape('M0 15C-26 -3 -13 -19 0 -8C13 -19 26 -3 0 15Z', '#FF8A7A', edge(3, paper[50])),
  5: white('M0 -17L15 -11Q15 9 0 18Q-15 9 -15 -11Z', 4.4),
  up_level: white('M-13 3L0 -12L13 3M-13 15L0 0L13 15', 5.4),
};
export const awardNames = Object.keys(AWARDS).map((name) => `icon_airwar_award_${name}`);
/**
 * Takes the bare key, such as `up_level`, and not the long name from `awardNames`. A name that has
 * no mark here gives null rather than an empty coin.
 */
export const award = (name: string): Drawing | null => (AWARDS[name] ? coin(AWARDS[name]) : null);

/** A break on a cloud: sword, gourd and hat. */
export function rest(): Drawing {
  const [width, height] = [504, 196];
  const mood = moods.dawn;
  // Painted from back to front: the last mist band comes after the hero, the swords and the
  // things, so it lies over them.
  const body =
    landscape(width, 230, mood, 'airWarRest', 0.62, { x: 356, y: 74, r: 46 }) +
    mistBand(-30, 128, 330, paper[50], 'rest', 0.9) +
    mistBand(180, 138, 380, paper[50], 'restb', 0.95) +
    at(150, 146, hero(110101), 0.72) +
    at(262, 140, objects.swords, 1.5, -12) +
    object('gourd', 214, 144, 1.2) +
    object('tea', 330, 146, 1.1) +
    mistBand(60, 158, 300, paper[50], 'restc', 0.8);
  // Bands of mist begin outside the picture, the first at x = -30, so the clip to the bitten
  // outline is what gives the picture its border.
  return { width, height, body: clipped(bitten(0, 0, width, height, 14), body) };
}

export const hitPoint = () =>
  centred(
    38,
    38,
    shape('M0 16C-30 -4 -15 -22 0 -10C15 -22 30 -4 0 16Z', wash([0, seal[300]], [1, seal[700]]), edge(2.4)) +
      stroked('M-9 -7Q-7 -11 -3 -10', paper[50], 2.4),
  );

/**
 * One box for ground, ring and button, so that laid over each other they share a middle. The
 * ground reaches 65 + 7.5 = 72.5 of the 74 there are, and its inner side at 57.5 stays clear of
 * the button's 54 and its edge.
 */
const RING = 148;
/** Open at its foot, where the count stands. */
const arc = (r: number) => {
  // With y growing downwards 90 degrees is the foot, so the ends stand 18.4 degrees to either side
  // of it. At radius 65 that leaves a gap about 41 wide.
  const [x, y] = turn((108.4 * Math.PI) / 180, r);
  const [toX, toY] = turn((71.6 * Math.PI) / 180, r);
  // The flags `1 1` take the long way round over the top, 323.2 degrees; with the first at 0 a
  // short piece would span the gap instead.
  return `M${x} ${y}A${r} ${r} 0 1 1 ${toX} ${toY}`;
};
export const skillGround = () =>
  centred(RING, RING, stroked(arc(65), ink[900], 15, 'opacity=".8"') + stroked(arc(65), '#3C4658', 9));
/**
 * Uses the same arc as the ground. Gold 10 wide covers the grey of 9 and leaves 2.5 of the dark
 * stroke on each side.
 */
export const skillRing = () => centred(RING, RING, stroked(arc(65), gold[500], 10) + stroked(arc(65), gold[100], 4));
export const skillStar = () =>
  centred(
    44,
    44,
    circle(0, 0, 21, glow([0, '#FFFFFF', 0.9], [1, '#FFE39A', 0])) +
      shape('M0 -18L4 -4L18 0L4 4L0 18L-4 4L-18 0L-4 -4Z', paper[50]),
  );
/** A seal to press: the sword's own stroke. */
export const skillButton = () =>
  centred(
    RING,
    RING,
    circle(0, 3, 54, ink[900], 'opacity=".35"') +
      circle(0, 0, 54, wash([0, seal[300]], [0.55, seal[500]], [1, seal[700]]), edge(3)) +
      circle(0, 0, 47, 'none', edge(2, '#F7D9C6')) +
      text(0, -1, '劍', { size: 54, align: 'middle', color: paper[50] }),
  );

/**
 * Each bar is shifted back by half its width: they cover -12 to -4 and 4 to 12, with a gap as wide
 * as a bar.
 */
export const pauseButton = () =>
  centred(
    68,
    68,
    circle(0, 2, 31, ink[900], 'opacity=".35"') +
      circle(0, 0, 31, wash([0, lacquer[500]], [1, lacquer[900]]), edge(2.6, gold[500])) +
      [-8, 8].map((x) => rect(x - 4, -13, 8, 26, gold[100], 3)).join(''),
  );

export const titleGround = () => {
  // Runs the full 560 from -280 and fades to nothing at both ends; the colour is at full strength
  // between 30 and 70 per cent, that is from -112 to 112.
  const across = (y: number, high: number, color: string, alpha: number) =>
    rect(-280, y, 560, high, washAcross([0, color, 0], [0.3, color, alpha], [0.7, color, alpha], [1, color, 0]));
  return centred(
    560,
    200,
    across(-84, 168, ink[900], 0.7) + across(-84, 3, gold[300], 1) + across(81, 3, gold[300], 1),
  );
};

/** Joins at its sides. */
export const warningBand = (): Drawing => ({
  width: 720,
  height: 310,
  body:
    rect(0, 40, 720, 230, wash([0, ink[900], 0], [0.2, ink[900], 0.86], [0.8, ink[900], 0.86], [1, ink[900], 0])) +
    count(13, (i) =>
      shape(`M${i * 60} 66h26l-18 22h-26ZM${i * 60} 222h26l-18 22h-26Z`, seal[500], 'opacity=".9"'),
    ).join('') +
    rect(0, 96, 720, 3, gold[500]) +
    rect(0, 211, 720, 3, gold[500]),
});

export const warningIcon = () =>
  centred(
    480,
    230,
    oval(0, 0, 230, 90, glow([0, seal[500], 0.7], [1, seal[500], 0])) +
      shape(ribbon(pts('-226 20, -110 -10, 40 8, 226 -18'), [1, 92, 100, 1]), seal[700]) +
      rect(-150, -1, 300, 2, washAcross([0, gold[100], 0], [0.5, gold[100]], [1, gold[100], 0])) +
      text(0, 0, '大妖來襲', { size: 84, align: 'middle', color: paper[50], rim: ink[900], rimWidth: 13 }),
  );
