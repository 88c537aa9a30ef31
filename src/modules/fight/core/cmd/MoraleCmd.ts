/*
 * Changes the warrior's morale in the model, then refreshes his side and his display, which is set
 * at once in quick mode. A fighter who is off the field is passed over, and his side isn't
 * refreshed either.
 */
import { AbstractCmd } from './AbstractCmd';
import { showMoraleAtOnce } from './atOnce';
import { sideOf } from './sides';

/** A fighter's morale changes. */
export class MoraleCmd extends AbstractCmd {
  static override readonly duration = 8;
  static override readonly lockTime = 10;

  warriorId = 0;
  delta = 0;

  override run(): void {
    const { view } = this;
    const fighter = view.warriorMap[this.warriorId];
    const warrior = fighter?.warrior;
    if (!fighter || !warrior) return;
    warrior.morale += this.delta;
    sideOf(view, warrior).refreshFormation(false);
    if (view.record.quickEndMode) showMoraleAtOnce(fighter);
    else fighter.updateMorale();
  }

  override recover(): void {
    super.recover();
    this.warriorId = this.delta = 0;
  }
}
