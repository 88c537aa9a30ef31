import { clock, type Fn, reportFault, stopwatch } from '@/engine';

export interface LaterCall {
  caller: unknown;
  fn: Fn;
}

const A_FRAME = 5;
/** While the game loads nothing moves that could stutter. */
const A_FRAME_FAST = 50;
/** ms of a frame in play that the calls may take. */
const FRAME_BUDGET = 4;

/**
 * Work that a burst of answers would otherwise repeat for each of them, above all the counting behind red dots. It runs in
 * order on later frames, and what waits already isn't queued again.
 */
export class CallLater {
  static list: LaterCall[] = [];
  static fast = false;

  static add(caller: unknown, fn: Fn): void {
    if (!CallLater.list.some((call) => call.caller === caller && call.fn === fn)) CallLater.list.push({ caller, fn });
  }

  static clear(): void {
    CallLater.list.length = 0;
    CallLater.fast = false;
  }

  /** The share of one frame. */
  static run(): void {
    const { list, fast } = CallLater;
    const end = stopwatch() + FRAME_BUDGET;
    for (let rest = fast ? A_FRAME_FAST : A_FRAME; rest > 0 && list.length; rest--) {
      const { caller, fn } = list.shift()!;
      try {
        fn.call(caller);
      } catch (fault) {
        reportFault(fault, `later ${fn.name}`);
      }
      if (!fast && stopwatch() > end) return;
    }
  }
}

clock.eachFrame(null, CallLater, CallLater.run);
