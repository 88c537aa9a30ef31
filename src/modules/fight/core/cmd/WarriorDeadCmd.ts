import { AbstractCmd } from './AbstractCmd';

/** A fighter falls and is gone. */
export class WarriorDeadCmd extends AbstractCmd {
  warriorId = 0;
  /** He lies hidden on the field and can be raised again. */
  stay = false;

  override recover(): void {
    super.recover();
    this.stay = false;
  }
}
