/*
 * Sets the visible flag of a whole list of figures, the same way on each run.
 */
import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { AbstractCmd } from './AbstractCmd';

/** Fighters are hidden or shown. */
export class WarriorHideCmd extends AbstractCmd {
  hideWarriorList: FightWarriorView[] = [];
  hide = false;

  override run(): void {
    for (const fighter of this.hideWarriorList) fighter.visible = !this.hide;
  }

  override recover(): void {
    super.recover();
    // A new array, so the list handed in stays whole.
    this.hideWarriorList = [];
    this.hide = false;
  }
}
