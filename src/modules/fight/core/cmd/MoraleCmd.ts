import { AbstractCmd } from './AbstractCmd';

/** A fighter's morale changes. */
export class MoraleCmd extends AbstractCmd {
  static override readonly duration = 8;
  static override readonly lockTime = 10;

  warriorId = 0;
  delta = 0;

  override recover(): void {
    super.recover();
    this.warriorId = this.delta = 0;
  }
}
