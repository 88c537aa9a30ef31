import { Ease, type Fn, Tween } from '@/engine';

interface Segment {
  from: number;
  to: number;
  /** What fills the bar. */
  max: number;
  level: number;
  ms: number;
}

type Caller = (object & { destroyed?: boolean }) | null;

/** Fills or drains a bar level by level: each segment is a part of one level. */
export class ProgressSequence {
  /** Where the bar stands, and in which level. */
  value = 0;
  level = 0;

  private readonly segments: Segment[] = [];
  private index = 0;
  private caller: Caller = null;
  private step: Fn | null = null;

  /** A segment without a duration is at its end at once. */
  add(from: number, to: number, max: number, level: number, ms: number): this {
    this.segments.push({ from, to, max, level, ms });
    return this;
  }

  /** `step` gets whether a level has just been filled, and whether all is done. */
  start(caller: Caller, step: Fn, delay = 0): void {
    this.caller = caller;
    this.step = step;
    this.index = 0;
    this.play(delay);
  }

  /** Stops where it is and forgets its segments. */
  clear(): void {
    Tween.clearAll(this);
    this.segments.length = 0;
    this.step = null;
  }

  /** Whoever waits for the steps has gone. */
  get destroyed(): boolean {
    return this.caller?.destroyed === true;
  }

  private play(delay = 0): void {
    const segment = this.segments[this.index];
    if (!segment) return;
    this.value = segment.from;
    this.level = segment.level;
    if (segment.ms <= 0 && delay <= 0) {
      this.finish(segment);
      return;
    }
    const tween = Tween.to(
      this,
      { value: segment.to },
      Math.max(0, segment.ms),
      Ease.linear,
      () => this.finish(segment),
      delay,
    );
    tween.update = () => this.value !== segment.to && this.step?.call(this.caller, false, false);
  }

  private finish({ to, max }: Segment): void {
    this.value = to;
    this.index++;
    const complete = this.index >= this.segments.length;
    this.step?.call(this.caller, to >= max, complete);
    if (!complete) this.play();
  }
}
