/** Where equipment is worked on, and where it wakes. */
import {
  at,
  between,
  circle,
  clipped,
  type Drawing,
  faded,
  glow,
  oval,
  random,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { count, turn } from '../../../art/marks';
import { objects } from '../../../art/object';
import { mountains } from '../../../art/scene';
import { gold, ink, lacquer, paper, quality, seal } from '../../../art/tokens';
import { bitten, diamond } from '../../../art/ui';

const EMBER = '#FFB347';
const edge = `stroke="${ink[900]}" stroke-width="2.4" stroke-linejoin="round"`;

function framed(width: number, height: number, body: string): Drawing {
  const outline = bitten(2, 2, width - 4, height - 4, 13);
  return { width, height, body: clipped(outline, body) + stroked(outline, gold[500], 2.5) };
}

function embers(seed: string, number: number, [left, right]: number[], [top, bottom]: number[], color: string) {
  const r = random(seed);
  const spark = () =>
    circle(
      between(r, left, right),
      between(r, top, bottom),
      between(r, 0.8, 2.6),
      color,
      `opacity="${between(r, 0.35, 0.95)}"`,
    );
  return count(number, spark).join('');
}

/** An anvil before the furnace's round mouth. The piece stands on it, around (312, 116). */
export function smithy(): Drawing {
  const [w, h] = [624, 260];
  const bricks = count(8, (row) =>
    count(9, (i) => rect(i * 78 - (row % 2) * 39, row * 28, 74, 24, lacquer[500], 3, 'opacity=".35"')).join(''),
  );
  const anvil =
    shape(
      'M-128 0H96V20H66Q44 26 44 44L74 64H-74L-44 44Q-44 28 -68 24Q-110 20 -128 0Z',
      wash([0, ink[500]], [1, ink[900]]),
      edge,
    ) + stroked('M-116 3H92', EMBER, 3, 'opacity=".8"');
  const hung = (x: number, thing: string, angle: number) =>
    stroked(`M${x} 0V34`, gold[700], 2) + at(x, 66, thing, 1.05, angle);
  return framed(
    w,
    h,
    rect(0, 0, w, h, wash([0, lacquer[900]], [1, lacquer[700]])) +
      bricks.join('') +
      circle(312, 120, 260, glow([0, seal[500], 0.7], [1, seal[700], 0])) +
      circle(312, 120, 112, lacquer[900], `stroke="${gold[700]}" stroke-width="5"`) +
      circle(312, 120, 102, glow([0, '#FFE9A8'], [0.55, EMBER], [1, seal[500]])) +
      faded(
        0.8,
        hung(116, objects.sword, 135) +
          hung(170, objects.pick, 0) +
          hung(458, objects.hammer, 0) +
          hung(512, objects.spear, -45),
      ) +
      rect(0, 212, w, 48, wash([0, ink[700]], [1, ink[900]])) +
      oval(312, 236, 220, 20, glow([0, EMBER, 0.45], [1, EMBER, 0])) +
      at(320, 174, anvil) +
      at(130, 200, objects.jar, 1.2) +
      at(486, 214, objects.ore, 0.9) +
      at(524, 222, objects.ingot, 0.7) +
      embers('smithy', 46, [150, 480], [8, 190], '#FFE9A8'),
  );
}

const night = (w: number, h: number, seed: string) =>
  rect(0, 0, w, h, wash([0, ink[900]], [0.7, '#27405A'], [1, '#3F6470'])) +
  embers(seed, Math.round((w * h) / 4000), [0, w], [0, h * 0.7], gold[100]) +
  mountains(w, h, h * 0.36, ink[900], seed, { alpha: 0.7, peaks: Math.ceil(w / 160) });

/** A ring of gold under the stars, on which the six pieces stand around their hero. */
export function chainHall(): Drawing {
  const [w, h] = [624, 500];
  const ticks = count(48, (i) => circle(...turn((i * Math.PI) / 24, 128), i % 4 ? 1.4 : 3, gold[300]));
  const ring =
    circle(0, 0, 210, glow([0, gold[300], 0.5], [1, gold[300], 0])) +
    circle(0, 0, 112, wash([0, gold[100]], [1, gold[500]])) +
    ticks.join('') +
    oval(0, 0, 226, 196, 'none', `stroke="${gold[300]}" stroke-width="2.5"`) +
    oval(0, 0, 236, 206, 'none', `stroke="${gold[300]}" stroke-width="1" opacity=".5"`);
  return framed(w, h, night(w, h, 'chain') + at(312, 240, ring));
}

/** A hanging card: the skill before a disc, its words on paper below. */
export function chainCard(): Drawing {
  const [w, h] = [192, 382];
  return framed(
    w,
    h,
    night(w, 232, 'card') +
      circle(96, 104, 96, glow([0, gold[300], 0.7], [1, gold[300], 0])) +
      circle(96, 104, 72, 'none', `stroke="${gold[300]}" stroke-width="2"`) +
      rect(0, 200, w, 46, lacquer[700]) +
      rect(0, 246, w, h - 246, wash([0, paper[50]], [1, paper[200]])) +
      stroked(`M0 200H${w}M0 246H${w}`, gold[300], 2) +
      diamond(96, h - 20, 5),
  );
}

export function colorBand(grade: number): Drawing {
  const { line, deep } = quality[grade] ?? quality[0];
  const band = 'M2 2H134L120 26L134 50H2Z';
  return {
    width: 136,
    height: 52,
    body: shape(band, wash([0, deep], [1, ink[900]]), `stroke="${line}" stroke-width="2.5" stroke-linejoin="round"`),
  };
}
