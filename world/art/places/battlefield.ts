/** Where fights happen. The two sides stand from the upper left to the lower right; the other corners are free. */
import { type Drawing, rect, wash } from '../draw';
import { horizon, meadow, type Palette, trails } from './land';
import { Painting } from './Painting';

const WIDTH = 720;
const HEIGHT = 1580;
export const HORIZON = 390;

/** Open ground below the hills. */
export function field(name: string, colors: Palette, sun = { x: 220, y: 280, r: 76 }): Painting {
  const p = new Painting(name, WIDTH, HEIGHT, `0 ${HORIZON}, ${WIDTH} ${HORIZON}, ${WIDTH} ${HEIGHT}, 0 ${HEIGHT}`);
  horizon(p, HORIZON, colors, sun);
  meadow(p, HORIZON - 30, colors);
  return p;
}

/** The path that parts the two sides. */
export const parted = (p: Painting, colors: Palette) => trails(p, colors, '-120 1000, 190 860, 520 720, 840 610');

/** Darkens the ground, so that the fighters stand out. */
export const dimmed = (p: Painting, color: string, alpha = 0.5) =>
  p.veil(
    [[0, 0]],
    rect(
      0,
      0,
      WIDTH,
      HEIGHT,
      wash([0, color, 0], [0.22, color, alpha * 0.2], [0.34, color, alpha * 0.72], [1, color, alpha]),
    ),
  );

export const fieldPicture = (p: Painting): Drawing => ({
  width: WIDTH,
  height: HEIGHT,
  body: p
    .finish()
    .pieces.map(({ body }) => body)
    .join(''),
});
