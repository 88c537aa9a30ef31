import { AbstractCmd } from './AbstractCmd';

/** A side's qi changes. */
export class QiCmd extends AbstractCmd {
  static override readonly duration = 8;
  static override readonly lockTime = 10;

  formationId = 0;
  delta = 0;

  override recover(): void {
    super.recover();
    this.formationId = this.delta = 0;
  }
}
