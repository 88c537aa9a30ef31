import { type Callback, clock, isDropped, runCallback } from '@/engine';

/** So many cells before its end the light begins to slow down. */
const BRAKE_CELLS = 12;

/** A light that runs around a ring of cells, and stops on the one that was drawn. */
export class LotteryTween {
  destroyed = false;
  private passed = 0;

  private constructor(
    private readonly step: Callback,
    private readonly done: Callback,
    private readonly from: number,
    private readonly cells: number,
    /** Cells that it passes in all. */
    private readonly total: number,
    private readonly fastest: number,
    private readonly slowest: number,
    private readonly rest: number,
    private readonly start: number,
    private readonly brake: number,
  ) {
    this.wait();
  }

  /**
   * `step` gets each cell that it reaches, `end` runs when it stands. It begins with a cell each `slowest` ms, is `startStep`
   * ms quicker with each further one until a cell takes `fastest` ms, and in the end as much slower by `endStep`. Then it
   * rests for `rest` ms.
   */
  static lottery(
    step: Callback,
    end: Callback,
    from: number,
    to: number,
    cells: number,
    loops: number,
    fastest: number,
    slowest: number,
    rest: number,
    startStep = 0,
    endStep = 0,
  ): LotteryTween {
    const total = loops * cells + ((((to - from) % cells) + cells) % cells);
    return new LotteryTween(step, end, from, cells, total, fastest, slowest, rest, startStep, endStep);
  }

  /** Stops where it is, and calls nobody. */
  end(): void {
    this.destroyed = true;
    clock.clearAll(this);
  }

  private wait(): void {
    const left = this.total - this.passed;
    const begin = Math.max(this.fastest, this.slowest - this.start * this.passed);
    const slowing = Math.max(0, BRAKE_CELLS - left) * this.brake;
    clock.once(this, Math.max(1, begin + slowing), this, this.next);
  }

  private next(): void {
    if (isDropped(this.step)) {
      this.end();
      return;
    }
    this.passed++;
    runCallback(this.step, (this.from + this.passed) % this.cells);
    if (this.destroyed) return;
    if (this.passed < this.total) this.wait();
    else clock.once(this, Math.max(1, this.rest), this, this.finish);
  }

  private finish(): void {
    this.end();
    if (!isDropped(this.done)) runCallback(this.done);
  }
}
