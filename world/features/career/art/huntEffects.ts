/** What an arrow does where it strikes. */
import { at, circle, glow, shape, stroked, wash } from '../../../art/draw';
import { type Effect, loop, once } from '../../../art/effect';
import { burst, count, hill, spikes, turn } from '../../../art/marks';
import { ink, seal } from '../../../art/tokens';

/** A flake of ice that holds whom it has caught. */
function iceAround(t: number): string {
  const glint = 0.5 + 0.4 * hill(t);
  return (
    circle(0, 0, 92, glow([0, '#DFF3FF', 0.25], [0.8, '#9CD3F5', 0.55], [1, '#9CD3F5', 0])) +
    count(9, (i) => {
      const a = (i / 9) * 2 * Math.PI;
      const long = i % 2 ? 42 : 60;
      return at(
        ...turn(a, 74),
        shape(
          `M-13 10L0 ${-long}L13 10Z`,
          wash([0, '#FFFFFF', 0.95], [1, '#7FB6D9', 0.9]),
          'stroke="#27486B" stroke-width="1.6" stroke-linejoin="round"',
        ),
        1,
        (a * 180) / Math.PI + 90,
      );
    }).join('') +
    stroked('M-40 -30L-12 -58M-26 -14L18 -58', '#FFFFFF', 5, `opacity="${glint}"`)
  );
}

export const huntEffects: Record<string, Effect> = {
  arrow_hit: once((t, key) => burst(Math.min(1, 0.15 + t), seal[500], key) + burst(t, ink[900], `${key}2`), 9),
  arrow_ice: once((t) => at(0, 20, spikes(t, '#9CD3F5'), 1.1), 10),
  arrow_ice_buff: loop(iceAround, 10, 3, { width: 280, height: 280 }),
};
