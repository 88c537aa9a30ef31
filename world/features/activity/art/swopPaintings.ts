// Where people pray for blessings: an old plum tree full of wishes, and the box that all of them open.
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
  text,
  wash,
} from '../../../art/draw';
import { hero } from '../../../art/hero';
import { fog, landscape, mistBand, moods } from '../../../art/scene';
import { house, lamp, ledge, plum } from '../../../art/scenery';
import { gold, ink, seal } from '../../../art/tokens';

const [WIDTH, HEIGHT] = [720, 1130];
const EDGE = edge(2.4);

/** A slip of red paper on its thread. */
const wish = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    stroked('M0 -30V-12', gold[500], 2) +
      rect(-9, -12, 18, 44, seal[500], 2, EDGE) +
      stroked('M0 -4V22', gold[300], 3) +
      stroked('M-4 32v12M4 32v12', gold[300], 2),
    1,
    turn,
  );

export function wishGround(mood = moods.dusk): Drawing {
  const r = random('swop-wishes');
  // Each from a branch of the tree.
  const wishes = pts(
    '272 436, 284 532, 326 526, 382 550, 432 580, 436 444, 500 552, 582 672, 628 560, 660 652, 694 654, 700 488',
  ).map(([x, y]) => wish(x, y, between(r, -7, 7)));
  const body =
    landscape(WIDTH, 1400, mood, 'swop', 0.56, { x: 480, y: 620, r: 190 }) +
    house(90, 900, 1.3, 'swop', { floors: 2, lit: true, sign: '祈福' }) +
    fog(WIDTH, 860, 160, mood.mist, 0.6) +
    ledge(360, 950, 1500, mood, 'swop') +
    plum(480, 944, 4.6, 'swop') +
    wishes.join('') +
    lamp(276, 956, 1.3, true) +
    lamp(694, 956, 1.3, true) +
    at(222, 1000, hero(7), 0.95) +
    mistBand(1010, WIDTH, 420, mood.mist, 'swop', 0.5);
  return { width: WIDTH, height: HEIGHT, body };
}

/** The box of wishes, shut or with its light let out. */
export function wishBox(isOpen: boolean): Drawing {
  const lid = isOpen
    ? at(
        0,
        -62,
        shape('M-118 0C-112 -46 112 -46 118 0L104 16H-104Z', '#6B2418', EDGE) + stroked('M-104 8H104', gold[300], 5),
      )
    : shape('M-122 -20C-122 -92 122 -92 122 -20Z', wash([0, '#B8452E'], [1, '#7A2418']), EDGE) +
      stroked('M-122 -22H122M-70 -68Q-78 -44 -78 -22M70 -68Q78 -44 78 -22', gold[300], 6);
  const light = isOpen
    ? circle(0, -50, 104, glow([0, '#FFF6C8', 0.95], [0.5, '#FFD98A', 0.5], [1, '#FFD98A', 0])) +
      shape('M-100 -20L-136 -140H136L100 -20Z', wash([0, '#FFF6C8', 0], [1, '#FFF0B0', 0.75]))
    : '';
  const body =
    oval(0, 96, 140, 20, ink[900], 'opacity=".3"') +
    (isOpen ? lid : '') +
    light +
    shape('M-118 -20H118L108 92H-108Z', wash([0, '#A23A26'], [1, '#6B2418']), EDGE) +
    stroked('M-114 0H114M-106 76H106M-74 -20L-70 92M74 -20L70 92', gold[300], 5) +
    circle(0, 36, 34, gold[300], EDGE) +
    circle(0, 36, 27, seal[500], EDGE) +
    text(0, 36, '福', { size: 36, color: gold[100], align: 'middle' }) +
    (isOpen ? '' : lid);
  return { width: 320, height: 280, body: at(160, 156, body) };
}

/** A blessing: its character on a square of red paper that stands on its tip. */
const blessing = (character: string) =>
  shape('M0 -31L31 0L0 31L-31 0Z', wash([0, seal[300]], [1, seal[700]]), EDGE) +
  shape('M0 -24L24 0L0 24L-24 0Z', 'none', `stroke="${gold[300]}" stroke-width="2"`) +
  text(0, 0, character, { size: 27, color: gold[100], align: 'middle' });

export const blessings = Object.fromEntries(
  [...'金木水火土麟鳳龜龍虎'].map((character) => [`blessing_${character}`, blessing(character)]),
);
