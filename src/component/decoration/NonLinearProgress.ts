import { type Callback, Ease, runCallback, type Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const MS = 300;

/** The end of a bar over boxes that stand evenly, though what opens them doesn't grow evenly. */
export class NonLinearProgress {
  private place = 0;

  /** `update` runs whenever `x` has changed. */
  constructor(
    private readonly owner: Sprite,
    private readonly update: Callback,
  ) {}

  /** Each threshold stands at the position of the same index; before the first, the bar begins at 0. */
  setData(value: number, positions: readonly number[], thresholds: readonly number[]): void {
    Tween.to(this, { x: placeOf(value, positions, thresholds) }, SpeedUtil.transformTime(MS), Ease.sineOut);
  }

  get x(): number {
    return this.place;
  }

  set x(x: number) {
    this.place = x;
    runCallback(this.update);
  }

  get destroyed(): boolean {
    return this.owner.destroyed;
  }
}

function placeOf(value: number, positions: readonly number[], thresholds: readonly number[]): number {
  const next = thresholds.findIndex((threshold) => value < threshold);
  if (next < 0) return positions.at(-1) ?? 0;
  const [from, start] = next ? [thresholds[next - 1], positions[next - 1]] : [0, 0];
  const share = Math.max(0, value - from) / (thresholds[next] - from || 1);
  return start + (positions[next] - start) * share;
}
