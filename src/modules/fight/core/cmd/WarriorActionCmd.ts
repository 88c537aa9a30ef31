/*
 * Writes the action and its follow-up into the warrior and sets his frame back to 0, so that the
 * action begins at its start. A dead action also tells the fighter's view.
 */
import { AbstractCmd } from './AbstractCmd';

const DEAD = 'dead';

/** A fighter begins an action. */
export class WarriorActionCmd extends AbstractCmd {
  warriorId = 0;
  action = '';
  nextAction = '';
  /** It ends a team skill. */
  isHejiEnd = false;

  override run(): void {
    const { action, nextAction } = this;
    const fighter = this.view.warriorMap[this.warriorId];
    if (!fighter?.warrior) return;
    // Clones come onto the field hidden, and this brings them into sight.
    fighter.visible = true;
    Object.assign(fighter.warrior, { action, nextAction, frame: 0 });
    if (this.isHejiEnd) fighter.removeHejiEffect();
    if (action === DEAD) fighter.dead();
  }

  override recover(): void {
    super.recover();
    this.nextAction = '';
    this.isHejiEnd = false;
  }
}
