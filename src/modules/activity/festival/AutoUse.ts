import { clock, type Sprite } from '@/engine';

const EVERY_MS = 300;

/** Uses things up one after the other, as long as the view is there and nobody stops it. Unseen, under a fight, it rests. */
export class AutoUse {
  private lastTime = 0;

  constructor(
    private readonly view: Sprite,
    private readonly use: () => void,
  ) {}

  start(): void {
    this.view.timerLoop(EVERY_MS, this, this.step);
    this.step();
  }

  stop(): void {
    this.view.clearTimer(this, this.step);
  }

  /** A phone that was held up doesn't make up for the lost time with a salvo. */
  private step(): void {
    const now = clock.now;
    if (now - this.lastTime < EVERY_MS / 2 || !this.view.isSeen) return;
    this.lastTime = now;
    this.use();
  }
}
