import { reportFault } from '../event/fault';
import { type Callback, isDropped, runCallback } from '../event/Handler';
import { clock } from './Clock';
import { Ease } from './Ease';

/** The first picture of a move is near its start, however long the building of its screen took. */
const FIRST_STEP_MS = 20;

const running: Tween[] = [];

/** Moves numbers of a target to new values in a given time. A move of a destroyed target ends without a word. */
export class Tween {
  /** Called after each step. */
  update: Callback = null;

  private ended = false;
  private paused = false;
  private fresh = true;
  private started = false;
  private passed: number;
  private readonly starts: number[] = [];

  private constructor(
    private readonly target: any,
    /** A name is emptied when a later move of the same target takes the value over. */
    private readonly names: string[],
    private readonly ends: number[],
    private readonly ms: number,
    private readonly ease: Ease,
    private readonly done: Callback,
    delay: number,
  ) {
    this.passed = -delay;
  }

  /** `replace`: all other moves of the target end. Without it they go on, but for the values that this one moves. */
  static to(
    target: any,
    props: Record<string, number>,
    ms: number,
    ease: Ease = Ease.sineInOut,
    complete: Callback = null,
    delay = 0,
    replace = false,
  ): Tween {
    if (replace) Tween.clearAll(target);
    const names = Object.keys(props);
    const ends = names.map((name) => props[name]!);
    const tween = new Tween(target, names, ends, ms, ease, complete, delay);
    running.push(tween);
    return tween;
  }

  /** Puts the target to the given values at once and moves it back to where it was. */
  static from(
    target: any,
    props: Record<string, number>,
    ms: number,
    ease: Ease = Ease.sineInOut,
    complete: Callback = null,
    delay = 0,
    replace = false,
  ): Tween {
    const ends: Record<string, number> = {};
    for (const name of Object.keys(props)) {
      ends[name] = target[name];
      target[name] = props[name];
    }
    return Tween.to(target, ends, ms, ease, complete, delay, replace);
  }

  static clearAll(target: any): void {
    for (const tween of running) if (tween.target === target) tween.ended = true;
  }

  static clear(tween: Tween | null): void {
    tween?.clear();
  }

  /** What is on its way now, once for each of its moves. */
  static get targets(): unknown[] {
    return running.map(({ target }) => target);
  }

  /** Jumps to the end and calls back. */
  complete(): void {
    if (this.ended) return;
    this.passed = this.ms;
    this.move();
  }

  /** Stops where it is, without calling back. */
  clear(): void {
    this.ended = true;
  }

  /** Moves everything on by the time that has passed. */
  static step(ms: number): void {
    const count = running.length;
    let kept = 0;
    for (let i = 0; i < count; i++) {
      const tween = running[i]!;
      tween.step(ms);
      if (!tween.ended) running[kept++] = tween;
    }
    // Callbacks may have started new ones.
    for (let i = count; i < running.length; i++) running[kept++] = running[i]!;
    running.length = kept;
  }

  private step(ms: number): void {
    if (this.target.destroyed) this.ended = true;
    if (this.ended || this.paused) return;
    this.passed += this.fresh ? Math.min(ms, FIRST_STEP_MS) : ms;
    this.fresh = false;
    if (this.passed >= 0) this.move();
  }

  private move(): void {
    const { target, names, starts, ends } = this;
    if (!this.started) this.start();
    const over = this.passed >= this.ms;
    const share = over ? 1 : this.ease(this.passed / this.ms);
    if (over) this.ended = true;
    try {
      for (let i = 0; i < names.length; i++) {
        if (names[i]) target[names[i]!] = over ? ends[i] : starts[i]! + (ends[i]! - starts[i]!) * share;
      }
      if (this.update && !isDropped(this.update)) runCallback(this.update);
      if (over && !target.destroyed && !isDropped(this.done)) runCallback(this.done);
    } catch (fault) {
      reportFault(fault, 'tween');
    }
  }

  private start(): void {
    this.started = true;
    for (const name of this.names) this.starts.push(Number(this.target[name]) || 0);
    for (const other of running) {
      if (other === this || other.target !== this.target || !other.started) continue;
      for (const name of this.names) {
        const at = other.names.indexOf(name);
        if (at >= 0) other.names[at] = '';
      }
    }
  }
}

clock.eachFrame({ destroyed: false }, Tween, Tween.step);
