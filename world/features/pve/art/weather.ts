/** What the wind carries over a scene. */
import { circle, type Drawing, glow, stroked } from '../../../art/draw';
import { mistBand } from '../../../art/scene';
import { paper } from '../../../art/tokens';

export const driftingMist = (): Drawing => ({
  width: 400,
  height: 116,
  body: mistBand(8, 4, 376, paper[50], 'drift', 0.2),
});

/**
 * The glow's radius of 16 fills the 32 by 32 drawing exactly and ends at opacity 0, so no hard
 * edge shows.
 */
export const firefly = (): Drawing => ({
  width: 32,
  height: 32,
  body:
    circle(16, 16, 16, glow([0, '#E9F59A', 0.85], [0.35, '#D6EE7C', 0.35], [1, '#D6EE7C', 0])) +
    circle(16, 16, 2.8, paper[50]),
});

export const snowflake = (): Drawing => ({ width: 10, height: 10, body: circle(5, 5, 4, paper[50]) });

/** A seed of the reeds under its hairs. */
export function reedDown(): Drawing {
  // The hairs fan out from the seed at (14, 25), and those further to the side rise less. For dx =
  // -12 the tip lies 10 to the left and 11.8 up; for dx = -1 it is 1 to the right and 18.4 up.
  const hairs = [-12, -7, -1, 5, 11].map((dx) => `M14 25q${dx * 0.2} -10 ${dx + 2} ${-19 + Math.abs(dx) * 0.6}`);
  return {
    width: 32,
    height: 32,
    body:
      circle(16, 15, 15, glow([0, paper[50], 0.9], [1, paper[50], 0])) +
      stroked(hairs.join(''), paper[50], 1.5) +
      circle(14, 25, 1.8, '#A98C5C'),
  };
}
