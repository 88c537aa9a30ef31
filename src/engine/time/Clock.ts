import { reportFault } from '../event/fault';
import type { Fn } from '../event/Handler';
import { stopwatch } from './sources';

/** The game's pace: clips, figures and fights move one step a tick. */
export const TICK_MS = 40;

/** After a pause no more than this is caught up, or the game would race. */
const MAX_CATCH_UP = 5;
/** A loop as slow as this moves nothing: it checks or asks, and once is enough after any pause. */
const SLOW_LOOP_MS = 200;

/** What starts while a screen is built counts from its first picture on: building must not eat the opening animation. */
const FIRST_STEP_MS = 20;

/** After so much work the picture waits for the next frame: both at once would be felt as a jerk. */
const LONG_STEP_MS = 20;

/** What can also come with the next frame has so long, less what the frame has worked before, but always a little. */
const [SPARE_MS, LEAST_SPARE_MS] = [24, 8];

/** Work put off until the end of the frame may put off more; what still comes after so many rounds waits a frame. */
const MAX_LATER_ROUNDS = 10;

/** Whoever starts something. Once it is destroyed, its timers, tweens and loads are gone. Null: the game itself. */
export type Owner = { readonly destroyed: boolean } | null;

class Task {
  off = false;
  fresh = true;
  rest: number;

  constructor(
    readonly owner: Owner,
    readonly caller: any,
    readonly fn: Fn,
    public args: any[] | undefined,
    /** Milliseconds or ticks between two calls. */
    readonly every: number,
    readonly loops: boolean,
  ) {
    this.rest = every;
  }

  run(): void {
    if (!this.loops) this.off = true;
    try {
      if (this.args) this.fn.apply(this.caller, this.args);
      else this.fn.call(this.caller);
    } catch (fault) {
      reportFault(fault, `timer ${this.fn.name}`);
    }
  }
}

/** Drives everything that moves by itself: ticks of 40 ms, timers in ms, the frames of the display. */
export class Clock {
  /** Milliseconds that this clock has run. */
  now = 0;
  /** Time that this frame has left for new texts and for pictures that the card lacks. Who needs some takes it off. */
  spare = SPARE_MS;
  /** Draws the picture at the end of a frame. */
  draw: (() => void) | null = null;

  private ticking: Task[] = [];
  private timing: Task[] = [];
  private framing: Task[] = [];
  private readonly later: Task[] = [];
  /** The same by caller: a large screen puts off thousands. */
  private readonly laterOf = new Map<any, Task[]>();
  private readonly owned = new Map<Owner, Task[]>();
  private runsLater = false;
  private untilTick = TICK_MS;
  private frameSince: number | null = null;
  private depth = 0;
  private frameRequest = 0;
  private lastFrame = -1;
  /** The last frame has left its picture to this one. */
  private owesPicture = false;

  /** Calls once after the time. `replace`: a running timer of the same caller and function ends. */
  once(owner: Owner, ms: number, caller: any, fn: Fn, args?: any[], replace = true): void {
    this.timing.push(this.add(owner, caller, fn, args, ms, false, replace));
  }

  /** Calls again and again. Periods shorter than a frame are made up for, at most five times a frame; slow ones never. */
  loop(owner: Owner, ms: number, caller: any, fn: Fn, args?: any[], replace = true): void {
    this.timing.push(this.add(owner, caller, fn, args, ms, true, replace));
  }

  /** Calls once after so many ticks. */
  frameOnce(owner: Owner, ticks: number, caller: any, fn: Fn, args?: any[], replace = true): void {
    this.ticking.push(this.add(owner, caller, fn, args, ticks, false, replace));
  }

  /** Calls every so many ticks. */
  frameLoop(owner: Owner, ticks: number, caller: any, fn: Fn, args?: any[], replace = true): void {
    this.ticking.push(this.add(owner, caller, fn, args, ticks, true, replace));
  }

  /** Calls with every frame of the display and tells the ms since the last: for what has to move smoothly. */
  eachFrame(owner: Owner, caller: any, fn: (ms: number) => void): void {
    this.framing.push(this.add(owner, caller, fn, [0], 0, true, true));
  }

  /** Calls once before the next picture, however often it is asked for. The last arguments count. */
  callLater(owner: Owner, caller: any, fn: Fn, args?: any[]): void {
    const own = this.laterOf.get(caller) ?? [];
    const waiting = own.find((t) => t.fn === fn && t.owner === owner && !t.off);
    if (waiting) {
      waiting.args = args;
      return;
    }
    const task = new Task(owner, caller, fn, args, 0, false);
    this.later.push(task);
    own.push(task);
    this.laterOf.set(caller, own);
  }

  /** Ends all that the owner started with this pair. */
  clear(owner: Owner, caller: any, fn: Fn): void {
    this.end(owner, caller, fn);
    for (const task of this.laterOf.get(caller) ?? []) {
      if (task.owner === owner && task.fn === fn) task.off = true;
    }
  }

  /** Ends all that the owner started. */
  clearAll(owner: Owner): void {
    for (const task of this.owned.get(owner) ?? []) task.off = true;
    this.owned.delete(owner);
    for (const task of this.later) if (task.owner === owner) task.off = true;
  }

  /** Ends all that the caller has started for the game itself. */
  clearCaller(caller: any): void {
    for (const task of this.owned.get(null) ?? []) if (task.caller === caller) task.off = true;
    for (const task of this.laterOf.get(caller) ?? []) if (!task.owner) task.off = true;
  }

  /** Timers that are running. */
  get count(): number {
    let count = this.later.length;
    for (const tasks of this.owned.values()) count += tasks.length;
    return count;
  }

  /** Lets time pass by hand, in frames of 20 ms. */
  advance(ms: number): void {
    do {
      this.step(Math.min(ms, FIRST_STEP_MS));
      ms -= FIRST_STEP_MS;
    } while (ms > 0);
  }

  /** Runs ticks by hand, without time passing. */
  tick(times = 1): void {
    for (let i = 0; i < times; i++) {
      this.run(this.ticking, 1);
      this.ticking = this.sweep(this.ticking);
    }
  }

  /** Follows the display from now on. */
  start(): void {
    if (this.frameRequest) return;
    this.lastFrame = -1;
    this.frameRequest = requestAnimationFrame(this.onDisplay);
  }

  /** Pictures are drawn by themselves. */
  get isRunning(): boolean {
    return this.frameRequest !== 0;
  }

  stop(): void {
    cancelAnimationFrame(this.frameRequest);
    this.frameRequest = 0;
  }

  /**
   * When the work at hand began, by the stopwatch, for what can be put off. In a frame all of that shares one time, and has none
   * where the last frame has left its picture to this one.
   */
  get workSince(): number {
    return this.frameSince ?? stopwatch();
  }

  /** One frame: the ticks that are due, timers, what moves smoothly, and at last what was put off. */
  step(ms: number): void {
    const start = stopwatch();
    this.now += ms;
    this.untilTick -= ms;
    if (this.untilTick <= 0) {
      const due = 1 + Math.floor(-this.untilTick / TICK_MS);
      this.untilTick += due * TICK_MS;
      this.tick(Math.min(due, MAX_CATCH_UP));
    }
    this.run(this.timing, ms);
    this.timing = this.sweep(this.timing);
    for (const task of this.framing) task.args![0] = ms;
    this.run(this.framing, 0);
    this.framing = this.sweep(this.framing);
    this.runLater();
    this.spare = Math.max(LEAST_SPARE_MS, SPARE_MS - (stopwatch() - start));
  }

  /** Does now what was put off until the end of the frame. */
  private runLater(): void {
    // Time that passes by hand within a callback must not begin the list anew.
    if (this.runsLater) return;
    this.runsLater = true;
    const { later, laterOf } = this;
    let done = 0;
    for (let round = 0; done < later.length && round < MAX_LATER_ROUNDS; round++) {
      for (const end = later.length; done < end; done++) {
        const task = later[done]!;
        if (!task.off && !task.owner?.destroyed) task.run();
      }
    }
    this.runsLater = false;
    if (!done) return;
    later.splice(0, done);
    laterOf.clear();
    for (const task of later) laterOf.set(task.caller, [...(laterOf.get(task.caller) ?? []), task]);
  }

  private readonly onDisplay = (now: number) => {
    this.frameRequest = requestAnimationFrame(this.onDisplay);
    const ms = this.lastFrame < 0 ? 0 : Math.max(0, now - this.lastFrame);
    this.lastFrame = now;
    const start = stopwatch();
    this.frameSince = this.owesPicture ? Number.NEGATIVE_INFINITY : start;
    this.step(ms);
    this.frameSince = null;
    this.owesPicture = !this.owesPicture && stopwatch() - start > LONG_STEP_MS;
    if (this.owesPicture) return;
    try {
      this.draw?.();
    } catch (fault) {
      reportFault(fault, 'drawing');
    }
  };

  private add(
    owner: Owner,
    caller: any,
    fn: Fn,
    args: any[] | undefined,
    every: number,
    loops: boolean,
    replace: boolean,
  ) {
    if (replace) this.end(owner, caller, fn);
    const task = new Task(owner, caller, fn, args, every, loops);
    const own = this.owned.get(owner);
    if (own) own.push(task);
    else this.owned.set(owner, [task]);
    return task;
  }

  private end(owner: Owner, caller: any, fn: Fn): void {
    const own = this.owned.get(owner);
    if (!own) return;
    for (let i = own.length - 1; i >= 0; i--) {
      const task = own[i]!;
      if (task.caller !== caller || task.fn !== fn) continue;
      task.off = true;
      own.splice(i, 1);
    }
    if (!own.length) this.owned.delete(owner);
  }

  /** Takes the passed time (ms or ticks) off each task and calls those that are due, in the order of registration. */
  private run(tasks: Task[], passed: number): void {
    this.depth++;
    // What is added meanwhile has its turn next time.
    for (let i = 0, n = tasks.length; i < n; i++) {
      const task = tasks[i]!;
      if (task.off) continue;
      if (task.owner?.destroyed) {
        task.off = true;
        continue;
      }
      task.rest -= task.fresh ? Math.min(passed, FIRST_STEP_MS) : passed;
      task.fresh = false;
      for (let calls = 0; task.rest <= 0 && !task.off; ) {
        task.run();
        task.rest += task.every;
        if (task.every > 0 && task.every < SLOW_LOOP_MS && ++calls < MAX_CATCH_UP) continue;
        if (task.rest <= 0) task.rest = task.every;
        break;
      }
    }
    this.depth--;
  }

  /** Gives the list without ended tasks, unless someone further up is still going through it. */
  private sweep(tasks: Task[]): Task[] {
    if (this.depth || !tasks.some((t) => t.off)) return tasks;
    for (const task of tasks) {
      const own = task.off && this.owned.get(task.owner);
      if (!own) continue;
      const at = own.indexOf(task);
      if (at >= 0) own.splice(at, 1);
      if (!own.length) this.owned.delete(task.owner);
    }
    return tasks.filter((t) => !t.off);
  }
}

/** The clock of the game. A part that keeps its own time (a fight that is rushed to its end) makes one for itself. */
export const clock = new Clock();
