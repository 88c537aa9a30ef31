import { AbstractCmd } from './AbstractCmd';

/** A fighter begins an action. */
export class WarriorActionCmd extends AbstractCmd {
  warriorId = 0;
  action = '';
  nextAction = '';
  /** It ends a team skill. */
  isHejiEnd = false;

  override recover(): void {
    super.recover();
    this.nextAction = '';
    this.isHejiEnd = false;
  }
}
