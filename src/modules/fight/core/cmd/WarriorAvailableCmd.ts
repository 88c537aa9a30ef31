import { AbstractCmd } from './AbstractCmd';

/** A fighter shows again, or blinks out. */
export class WarriorAvailableCmd extends AbstractCmd {
  static override readonly duration = 8;
  static override readonly lockTime = 10;

  /** The last start that was asked for. */
  static lastRegTime = 0;

  warriorId = 0;
  visible = false;
  alphaTo = -1;

  override recover(): void {
    super.recover();
    this.visible = false;
    this.alphaTo = -1;
  }
}
