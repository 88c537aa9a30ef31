import { at, type Point } from '../../../art/draw';
import { once } from '../../../art/effect';
import { burst, rays } from '../../../art/marks';
import { element, elements } from '../../../art/tokens';
import { spirits } from '../elements';

/** The i-th of so many places on a circle, from the top clockwise. */
export function around(i: number, count: number, r: number): Point {
  const angle = (i / count) * 2 * Math.PI;
  return [Math.sin(angle) * r, -Math.cos(angle) * r];
}

export const elementEffects = {
  /** The light of all five when the box opens. */
  box_wuling: once(
    (t) =>
      rays(t) +
      spirits
        .map(({ element: id }, i) => {
          const [x, y] = around(i, 5, 40 + t * 150);
          return at(x, y, burst(t, element[elements[id - 1]].color, i), 0.7);
        })
        .join(''),
    16,
    2,
  ),
};
