/*
 * Adds the change to the warrior's own hp first, then tells his side and his bar of it. In quick
 * mode the bar is set at once.
 */
import { Dispatcher } from '@/engine';
import { AbstractCmd } from './AbstractCmd';
import { showHpAtOnce } from './atOnce';
import { sideOf } from './sides';

/** A fighter's life changes. */
export class HPCmd extends AbstractCmd {
  warriorId = 0;
  delta = 0;

  override run(): void {
    const { view } = this;
    const fighter = view.warriorMap[this.warriorId];
    const warrior = fighter?.warrior;
    // For a fighter who is off the field the whole change is dropped, his side's refresh included.
    if (!fighter || !warrior) return;
    warrior.hp += this.delta;
    warrior.event('HP_UPDATE');
    sideOf(view, warrior).refreshFormation(false);
    if (!view.record.quickEndMode) {
      fighter.updateHp();
      return;
    }
    showHpAtOnce(fighter);
    if (fighter.hpView) Dispatcher.dispatch(fighter, 'WARRIOR_HP_UPDATE');
  }
}
