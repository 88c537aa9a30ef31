/** Soul equipment: its pieces, the wheel in which they are worn, and the altar on which they are raised. */
import {
  at,
  between,
  circle,
  type Drawing,
  edge,
  glow,
  oval,
  random,
  rect,
  shape,
  stroked,
  text,
  wash,
} from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import { fog, mistBand, moods, mountains } from '../../../art/scene';
import { lamp, pine } from '../../../art/scenery';
import { gold, ink, lacquer, paper } from '../../../art/tokens';

const SUITS = [
  { glyph: '焚', light: '#FFC27A', deep: '#C5341E' },
  { glyph: '榮', light: '#CDEBB8', deep: '#3F7C50' },
  { glyph: '月', light: '#DDF0FF', deep: '#3C6FB0' },
];

/** Heaven is a disc, earth a square, man a pendant and fate a flame. */
const SLOTS: [glyph: string, outline: string, y: number][] = [
  ['天', 'M0 -26A26 26 0 1 1 -0.1 -26Z', 0],
  ['地', 'M-16 -23H16V-16H23V16H16V23H-16V16H-23V-16H-16Z', 0],
  ['人', 'M0 -29L25 -13V14L0 29L-25 14V-13Z', 0],
  [
    '命',
    'M2 -31C6 -18 24 -12 24 7A24 22 0 0 1 -24 7C-24 -4 -17 -8 -14 -18C-10 -14 -8 -13 -7 -12C-6 -20 -3 -26 2 -31Z',
    5,
  ],
];

export const soulThings = Object.fromEntries(
  SUITS.flatMap(({ light, deep }, suit) =>
    SLOTS.map(([glyph, outline, y], slot) => [
      `soul_${suit + 1}_${slot + 1}`,
      shape(outline, wash([0, light], [0.75, deep]), edge(2.4)) +
        at(0, y / 4, stroked(outline, gold[100], 1.8), 0.82) +
        text(0, y, glyph, { size: 24, color: paper[50], align: 'middle', rim: ink[900] }),
    ]),
  ),
);

/** The eight trigrams around a middle. */
const trigrams = (radius: number, color: string, scale = 1) =>
  count(8, (i) => {
    const bars = count(3, (bar) =>
      stroked((i >> bar) & 1 ? `M-13 ${bar * 7}H13` : `M-13 ${bar * 7}H-4M4 ${bar * 7}H13`, color, 3),
    );
    return at(0, 0, at(0, -radius, bars.join(''), scale), 1, i * 45);
  }).join('');

const ring = (radius: number, color: string, width: number) =>
  circle(0, 0, radius, 'none', `stroke="${color}" stroke-width="${width}"`);

export function soulWheel(): Drawing {
  const beads = count(36, (i) => circle(...turn((i * Math.PI) / 18, 88), 1.6, gold[500]));
  const wheel =
    circle(
      0,
      0,
      146,
      glow([0, '#3B3566'], [0.75, ink[900]], [1, lacquer[700]]),
      `stroke="${lacquer[900]}" stroke-width="5"`,
    ) +
    ring(141, gold[300], 2) +
    ring(100, gold[500], 1.5) +
    trigrams(128, gold[300]) +
    beads.join('') +
    ring(54, gold[500], 2);
  return { width: 300, height: 300, body: at(150, 150, wheel) };
}

/** White, to be tinted: a thread of light from a piece to the wheel's middle. */
export const soulLine = (): Drawing => ({
  width: 120,
  height: 28,
  body: oval(60, 14, 60, 14, glow([0, '#FFFFFF', 0.9], [1, '#FFFFFF', 0])) + stroked('M2 14H118', '#FFFFFF', 5),
});

export function suitMark(type: number): Drawing | null {
  const suit = SUITS[type - 1];
  if (!suit) return null;
  const mark =
    circle(0, 0, 44, wash([0, suit.light], [0.7, suit.deep]), `stroke="${ink[900]}" stroke-width="3"`) +
    ring(38, gold[100], 2) +
    text(0, 0, suit.glyph, { size: 44, color: paper[50], align: 'middle', rim: ink[900] });
  return { width: 96, height: 96, body: at(48, 48, mark) };
}

/** A stone altar at night, hung from its foot. The piece floats around (360, 530). */
export function altar(): Drawing {
  const [w, h] = [720, 760];
  const mood = moods.night;
  const r = random('altar');
  const stars = count(80, () =>
    circle(between(r, 0, w), between(r, 0, 520), between(r, 0.8, 2.2), gold[100], `opacity="${between(r, 0.3, 0.9)}"`),
  );
  const step = (y: number, half: number) =>
    oval(360, y + 14, half, half * 0.17, ink[900]) +
    oval(360, y, half, half * 0.17, wash([0, '#4B4478'], [1, ink[700]]), `stroke="${gold[500]}" stroke-width="2"`);
  const halo =
    circle(0, 0, 250, glow([0, '#AE7FDB', 0.6], [1, '#AE7FDB', 0])) +
    ring(146, gold[300], 2) +
    ring(108, gold[500], 1.5) +
    trigrams(134, gold[300]);
  const body =
    rect(0, 0, w, h, wash([0, ink[900]], [0.6, '#35305C'], [1, '#5A5484'])) +
    stars.join('') +
    mountains(w, 640, 380, ink[900], 'altar far', { alpha: 0.4, peaks: 4, steep: 1.2 }) +
    fog(w, 520, 160, mood.mist, 0.4) +
    mountains(w, 720, 240, ink[900], 'altar near', { alpha: 0.85, peaks: 5 }) +
    mistBand(470, 300, 220, mood.mist, 3) +
    rect(0, 670, w, 90, wash([0, ink[700], 0], [0.3, ink[700]], [1, ink[900]])) +
    pine(690, 700, 1.7, mood, 5) +
    at(360, 530, halo) +
    step(700, 250) +
    step(676, 170) +
    lamp(96, 716, 1.3, true) +
    at(624, 716, lamp(0, 0, 1.3, true), '-1 1');
  return { width: w, height: h, body };
}
