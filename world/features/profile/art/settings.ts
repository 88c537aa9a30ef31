/** The round buttons of the settings, and the frames that players wear around their heads. */
import { at, circle, type Drawing, edge, rect, shape, stroked, wash } from '../../../art/draw';
import { object } from '../../../art/object';
import { gold, ink, lacquer, paper, seal } from '../../../art/tokens';
import { star } from '../../../art/ui';

/**
 * Filled and outlined, for ornaments; the next helper draws a bare gold line for the buttons'
 * marks.
 */
const inked = (d: string, fill: string) => shape(d, fill, edge(1.8));
const drawn = (d: string) => stroked(d, gold[100], 4.5);

/**
 * Centred on 0, 0, so the mark must be drawn around that point too. It comes last, above the
 * shadow, the lacquer and the gold rim.
 */
const disc = (mark: string) =>
  circle(0, 3, 34, ink[900], 'opacity=".35"') +
  circle(0, 0, 33, wash([0, lacquer[500]], [1, lacquer[900]]), edge(4)) +
  circle(0, 0, 31.5, 'none', edge(2.5, gold[300])) +
  mark;

/** Stands in a line of text. */
const small = (mark: string): Drawing => ({ width: 50, height: 50, body: at(25, 24, disc(mark), 0.54) });
/** With room for its name below. */
const large = (mark: string): Drawing => ({ width: 88, height: 104, body: at(44, 37, disc(mark)) });

/**
 * Looked up by the part of the file name that follows button_. A key must match that part letter
 * for letter, change_accout and destory included.
 */
export const settingButtons: Record<string, Drawing> = {
  modify: small(shape('M-16 16L-13 4L8 -17L17 -8L-4 13Z', gold[100]) + stroked('M2 -11L11 -2', lacquer[700], 2.5)),
  copy: small(drawn('M-14 6V-15H6') + rect(-6, -7, 21, 24, gold[100], 3)),
  gift_exchange: large(
    rect(-15, -3, 30, 21, gold[100], 2) +
      rect(-18, -11, 36, 9, gold[100], 2, edge(1.6, lacquer[700])) +
      stroked('M0 -11V17M0 -12C-14 -12 -11 -24 0 -13C11 -24 14 -12 0 -12', seal[300], 4),
  ),
  call: large(
    shape('M-13 -15H13Q19 -15 19 -9V4Q19 10 13 10H0L-10 19V10H-13Q-19 10 -19 4V-9Q-19 -15 -13 -15Z', gold[100]) +
      [-9, 0, 9].map((x) => circle(x, -2.5, 2.6, lacquer[700])).join(''),
  ),
  change_accout: large(drawn('M-16 -7H15L7 -15M16 7H-15L-7 15')),
  escape: large(drawn('M3 -9V-17H-16V17H3V9M-5 0H19M12 -7L19 0L12 7')),
  destory: large(
    circle(-3, -9, 9, gold[100]) +
      shape('M-19 17C-19 -2 13 -2 13 17Z', gold[100]) +
      circle(13, 11, 10, seal[500], edge(2, lacquer[900])) +
      stroked('M8 11H18', paper[50], 3.5),
  ),
};

/**
 * Radius of the ring's middle line. Ornaments set by onRing follow it, but those with coordinates
 * of their own, like the crown at -47, must be moved by hand.
 */
const RING = 43;

/** Puts something on the ring, standing outwards; 0° is its top. */
const onRing = (degrees: number[], body: string, scale = 1) =>
  degrees.map((turn) => at(0, 0, at(0, -RING, body, scale), 1, turn)).join('');
/**
 * Keeps the body and adds its twin with x reversed: a cloud at 30, 38 gets another at -30, 38.
 */
const mirrored = (body: string) => body + at(0, 0, body, '-1 1');

/**
 * The root is at 0, 0 and the tip at 0, -22, so a turn swings the leaf about its root.
 */
const leaf = inked('M0 0C-7 -6 -6 -15 0 -22C6 -15 7 -6 0 0Z', '#9CCB7E');
/**
 * Two leaves spread 62° to either side, and a smaller upright one covers where they meet.
 */
const sprig = [-62, 62].map((turn) => at(0, 0, leaf, 1, turn)).join('') + at(0, 0, leaf, 0.7);
const cloud = (fill: string) =>
  inked('M-19 6C-26 4 -23 -6 -14 -4C-14 -14 1 -16 4 -7C12 -12 21 -5 16 1C25 1 24 7 17 7Z', fill) +
  stroked('M-6 2C-9 -4 -1 -7 0 -2', ink[900], 1.4);
/**
 * Like the scale below, it has its foot near 0 and points to negative y, which onRing turns
 * outwards.
 */
const flame = inked('M-8 3C-12 -5 -4 -8 -3 -15C3 -11 2 -7 5 -9C10 -4 10 0 8 3Z', '#FF9C27');
const scale = inked('M-7 3C-8 -6 -3 -9 0 -11C3 -9 8 -6 7 3C3 6 -3 6 -7 3Z', '#FFE79A');
const wave = inked('M-14 7C-12 -4 -2 -11 8 -7C2 -5 1 1 6 2C9 2 12 1 14 7Z', '#DDECF2');
/**
 * The same three strokes twice: 4.6 wide in ink, then 2 in paper, which leaves a dark rim of 1.3
 * around each arm.
 */
const flake =
  stroked('M0 -7V7M-6 -3.5L6 3.5M-6 3.5L6 -3.5', ink[900], 4.6) +
  stroked('M0 -7V7M-6 -3.5L6 3.5M-6 3.5L6 -3.5', paper[50], 2);
const pin = circle(0, 0, 4, gold[100], edge(1.8));

/** Light and deep colour of the ring, and its ornaments. */
const frames: [light: string, deep: string, ornaments: string][] = [
  [gold[100], gold[500], onRing([45, 135, 225, 315], pin)],
  [
    '#9CCB7E',
    '#3F7C4A',
    onRing([0, 90, 180, 270], stroked('M0 -4V4', ink[900], 2)) + onRing([45, 135, 225, 315], sprig, 0.85),
  ],
  ['#F9C6A8', '#D9678A', mirrored(at(30, 38, cloud('#FBD9C9'))) + at(-28, -38, cloud('#F6B3BE'), 0.85)],
  [
    '#EAF3F7',
    '#7FA9C9',
    onRing([125, 180, 235], flake) + at(0, -46, inked('M5 -12A12.5 12.5 0 1 0 13 5A10 10 0 0 1 5 -12Z', '#FFF3C4')),
  ],
  [seal[300], seal[700], onRing([-104, -78, -52, -26, 104, 78, 52, 26], flame, 0.9) + object('fire', 0, -44, 0.48)],
  [
    '#FFD65A',
    '#B5781E',
    onRing([80, 100, 120, 140, 160, 280, 260, 240, 220, 200, 180], scale) + object('crown', 0, -47, 0.46),
  ],
  [
    '#8FB9A8',
    '#2F6470',
    [-30, 30, 0].map((x) => at(x, x ? 36 : 45, wave, 1.2)).join('') + object('lantern', 38, -34, 0.56),
  ],
  ['#8E8AD8', '#33306B', onRing([-120, -60, 60, 120, 180], star(0, 0, 8)) + star(0, -45, 14)],
];

/**
 * Takes out all colour. Its id must stay the one that the frame's filter refers to.
 */
const GRAY = '<filter id="gray"><feColorMatrix type="saturate" values="0"/></filter>';

/** Ring around a round portrait of 80. */
export function avatarBox(id: string, gray = false): Drawing {
  // Ids wrap around the list: with eight frames 1001 gives 1008 % 8 = 0, the first, and 1002 the
  // second. A ninth entry would shift this, as 1009 % 9 = 1. An id that is no number yields NaN,
  // finds nothing and falls back to the first frame.
  const [light, deep, ornaments] = frames[(Number(id) + frames.length - 1) % frames.length] ?? frames[0];
  // Both circles share one radius, so the wider one shows as a rim of 1.75 inside and outside the
  // coloured ring. The inner edge lies at 37.75, which overlaps a portrait of radius 40 a little
  // and hides its border. Ornaments come last, on top.
  const frame =
    circle(0, 0, RING, 'none', edge(10.5)) +
    circle(0, 0, RING, 'none', edge(7, wash([0, light], [1, deep]))) +
    ornaments;
  // The group holds ring and ornaments together, so both lose their colour and fade as one.
  const body = gray ? `${GRAY}<g filter="url(#gray)" opacity=".7">${frame}</g>` : frame;
  return { width: 120, height: 120, body: at(60, 60, body) };
}
