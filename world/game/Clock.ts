import { phoneTime } from '@/engine/time/sources';
import { DAY, SECOND } from '@/utils/spans';

/** After that the clock looks again: while the machine sleeps, its own timers stand still. */
const LONGEST = 10 * SECOND;
/** Time began on a Thursday, 3 days into its week. */
const MONDAY = 3;

interface Task {
  due: number;
  run: () => void;
}

/** The server's time and everything that waits for it. It follows the real time, or stands still, and can be moved forward. */
export class Clock {
  /** East of UTC. Days of the game begin at midnight there. */
  readonly offset = 8 * 3_600_000;

  private readonly began = phoneTime();
  private ahead: number;
  private tasks: Task[] = [];
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    start: number,
    public runs: boolean,
  ) {
    this.ahead = start - this.began;
  }

  /** Goes on with the real time, as if it had never stood still. */
  run() {
    this.runs = true;
    this.wait();
  }

  /** How much waits for its time. */
  get waiting(): number {
    return this.tasks.length;
  }

  now(): number {
    return (this.runs ? phoneTime() : this.began) + this.ahead;
  }

  /** The last midnight before a time. */
  dayStart(time = this.now()): number {
    return time - ((time + this.offset) % DAY);
  }

  /** The last midnight on which a Monday began. */
  weekStart(time = this.now()): number {
    const day = Math.floor((time + this.offset) / DAY);
    return this.dayStart(time) - ((day + MONDAY) % 7) * DAY;
  }

  /** The first midnight of the month. */
  monthStart(time = this.now()): number {
    const date = new Date(time + this.offset);
    return Date.UTC(date.getUTCFullYear(), date.getUTCMonth()) - this.offset;
  }

  untilMidnight(): number {
    return this.dayStart() + DAY - this.now();
  }

  isToday(time: number): boolean {
    return this.dayStart(time) === this.dayStart();
  }

  /** Runs a function once the time has passed; what it returns takes that back. */
  after(ms: number, run: () => void): () => void {
    const task = { due: this.now() + ms, run };
    const later = this.tasks.findIndex((other) => other.due > task.due);
    this.tasks.splice(later < 0 ? this.tasks.length : later, 0, task);
    this.wait();
    return () => {
      this.tasks = this.tasks.filter((other) => other !== task);
    };
  }

  /**
   * Moves the time forward; what falls due on the way runs in its order, each at its own time. So does what is late, since the
   * machine has slept: the clock goes back for it.
   */
  advance(ms: number) {
    const [end, ahead] = [this.now() + ms, this.ahead + ms];
    while (this.tasks.length && this.tasks[0].due <= end) {
      const task = this.tasks.shift()!;
      this.ahead += task.due - this.now();
      task.run();
    }
    this.ahead = ahead;
    this.wait();
  }

  /** While the machine slept, the timer stood still with it. */
  catchUp() {
    if (this.runs) this.advance(0);
  }

  stop() {
    clearTimeout(this.timer);
    this.tasks = [];
  }

  private wait() {
    clearTimeout(this.timer);
    if (!this.runs || !this.tasks.length) return;
    this.timer = setTimeout(() => this.catchUp(), Math.min(LONGEST, Math.max(0, this.tasks[0].due - this.now())));
    // A world that only waits keeps no program alive.
    (this.timer as { unref?: () => void }).unref?.();
  }
}
