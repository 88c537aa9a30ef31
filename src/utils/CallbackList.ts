import { type Fn, reportFault, startFollowing } from '@/engine';

interface Entry {
  caller: unknown;
  fn: Fn;
  priority: number;
  off: boolean;
}

const isOrphan = ({ caller }: Entry) => !!(caller as { destroyed?: boolean } | null)?.destroyed;

/**
 * Callbacks that run together, higher priority first, else in the order of their registration.
 * One that fails doesn't stop the others; those of a destroyed view leave by themselves.
 */
export class CallbackList {
  /** Replaced on every change, so that a run goes on over the list it began with. */
  private entries: readonly Entry[] = [];

  constructor(private readonly name: string) {}

  /** The same caller and function count once. */
  add(caller: unknown, fn: Fn, priority = 0): void {
    if (!startFollowing(caller, this) || this.entries.some((e) => e.caller === caller && e.fn === fn)) return;
    // The next run may be a day or a week away, and until then nothing else would let go of the views that have gone.
    const living = this.entries.filter((e) => !isOrphan(e));
    const entries = [...living, { caller, fn, priority, off: false }];
    this.entries = entries.sort((a, b) => b.priority - a.priority);
  }

  remove(caller: unknown, fn: Fn): void {
    this.drop((e) => e.caller === caller && e.fn === fn);
  }

  offAllCaller(caller: unknown): void {
    this.drop((e) => e.caller === caller);
  }

  run(): void {
    let orphans = false;
    for (const entry of this.entries) {
      if (entry.off) continue;
      if (isOrphan(entry)) {
        orphans = true;
        continue;
      }
      try {
        entry.fn.call(entry.caller);
      } catch (fault) {
        reportFault(fault, this.name);
      }
    }
    if (orphans) this.drop(isOrphan);
  }

  private drop(matches: (entry: Entry) => boolean): void {
    const kept = this.entries.filter((e) => !matches(e));
    if (kept.length === this.entries.length) return;
    for (const e of this.entries) if (!kept.includes(e)) e.off = true;
    this.entries = kept;
  }
}
