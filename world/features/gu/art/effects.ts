import { rect, shape } from '../../../art/draw';
import { type Effect, loop } from '../../../art/effect';
import { hill } from '../../../art/marks';
import { gold } from '../../../art/tokens';

/** A band of light that runs along a full bar. */
const gleam = (t: number): string => {
  const x = -172 + 344 * t;
  const band = (from: number, width: number, alpha: number) =>
    shape(`M${from + 8} -11h${width}l-14 22h${-width}Z`, '#FFFBE0', `opacity="${alpha * hill(t)}"`);
  return (
    rect(-178, -13, 356, 26, 'none', 13, `stroke="${gold[100]}" stroke-width="2" opacity="${0.4 + 0.4 * hill(t)}"`) +
    band(x - 10, 26, 0.7) +
    band(x + 24, 8, 0.5)
  );
};

/** What plays on the gu's screens only. */
export const guEffects: Record<string, Effect> = {
  gu_talent2: loop(gleam, 16, 2, { width: 364, height: 32 }),
};
