import type { Fn } from '@/engine';
import { Updater } from './Updater';

const FLAG_CHANGE = 'FLAG_CHANGE';

/** Data with bit flags that announce their changes by themselves. */
export class Flagable extends Updater {
  flags = 0;

  hasFlag(bit: number): boolean {
    return (this.flags & bit) !== 0;
  }

  /** True when the flag changed. */
  addFlag(bit: number): boolean {
    return this.setFlags(this.flags | bit);
  }

  /** True when the flag changed. */
  removeFlag(bit: number): boolean {
    return this.setFlags(this.flags & ~bit);
  }

  /** Adds or removes it. True when the flag changed. */
  setFlag(bit: number, on: boolean): boolean {
    return on ? this.addFlag(bit) : this.removeFlag(bit);
  }

  onFlagChange(caller: unknown, fn: Fn): void {
    this.on(FLAG_CHANGE, caller, fn);
  }

  offFlagChange(caller: unknown, fn: Fn): void {
    this.off(FLAG_CHANGE, caller, fn);
  }

  protected override copyFields(record: object): void {
    const before = this.flags;
    super.copyFields(record);
    if (this.flags !== before) this.announce(FLAG_CHANGE);
  }

  private setFlags(flags: number): boolean {
    if (flags === this.flags) return false;
    this.flags = flags;
    this.announce(FLAG_CHANGE);
    return true;
  }
}
