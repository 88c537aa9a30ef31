import type { FightView } from '../FightView';

type CmdClass<T> = (new () => T) & Pick<typeof AbstractCmd, 'cache' | 'duration' | 'lockTime'>;

const pools = new Map<unknown, AbstractCmd[]>();

/**
 * Something that happens on the fight's timeline. All times are frames. Commands come by the hundred, so each class keeps its
 * used ones: `recover` must let go of every object that a command holds.
 *
 *     const cmd = HPCmd.create(view, view.regTime);
 *     cmd.warriorId = 7;
 *     view.register(cmd);
 */
export abstract class AbstractCmd {
  /** What `create` takes when it isn't told. */
  static readonly duration: number = 0;
  static readonly lockTime: number = 0;

  /** The frame of the first run. */
  regTime = 0;
  /** How many frames from there the next action waits. */
  lockTime = 0;
  /** How many frames it runs; at least one. */
  duration = 0;
  view!: FightView;

  /** The class's spare commands. */
  static get cache(): AbstractCmd[] {
    let pool = pools.get(this);
    if (!pool) {
      pool = [];
      pools.set(this, pool);
    }
    return pool;
  }

  /** Spare commands of all classes. */
  static get spare(): number {
    return [...pools.values()].reduce((sum, pool) => sum + pool.length, 0);
  }

  static create<T extends AbstractCmd>(
    this: CmdClass<T>,
    view: FightView,
    regTime: number,
    duration: number = this.duration,
    lockTime: number = this.lockTime,
  ): T {
    const cmd = (this.cache.pop() as T | undefined) ?? new this();
    cmd.init(view, regTime, duration, lockTime);
    return cmd;
  }

  init(view: FightView, regTime: number, duration: number, lockTime = 0): void {
    this.view = view;
    this.regTime = regTime;
    this.duration = duration;
    this.lockTime = lockTime;
  }

  /** Runs on every frame from `regTime` through `regTime + duration - 1`. */
  run(_currentTime: number): void {}

  /** Goes back to the spare ones. */
  recover(): void {
    this.view = null!;
    (this.constructor as typeof AbstractCmd).cache.push(this);
  }

  /** Which of its frames this is, from 1. */
  protected frameOf(currentTime: number): number {
    return currentTime - this.regTime + 1;
  }

  /** A command that came late may never see the frame on which it should end. */
  protected isLastFrame(currentTime: number): boolean {
    return this.frameOf(currentTime) >= this.duration;
  }
}
