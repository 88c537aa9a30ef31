/*
 * Brings a fighter's bars and his side's formation up to date with his data, at once when the
 * fight is being skipped.
 */
import { AbstractCmd } from './AbstractCmd';
import { showHpAtOnce, showMoraleAtOnce } from './atOnce';
import { sideOf } from './sides';

/** A fighter's data have changed. */
export class WarriorUpdateCmd extends AbstractCmd {
  warriorId = 0;

  override run(): void {
    const { view, warriorId } = this;
    const fighter = view.warriorMap[warriorId];
    if (!fighter?.warrior) return;
    if (view.record.quickEndMode) {
      showHpAtOnce(fighter);
      showMoraleAtOnce(fighter);
    } else {
      fighter.updateMorale();
      fighter.updateHp();
    }
    // With false, unlike the true passed when somebody joins or leaves the list.
    sideOf(view, fighter.warrior).refreshFormation(false);
  }
}
