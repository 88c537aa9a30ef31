/*
 * Passes the hide flag on to each listed figure, leaving out those already destroyed, since a
 * figure may go while the command still holds it.
 */
import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { AbstractCmd } from './AbstractCmd';

/** Bars and buffs of fighters are hidden or shown. */
export class WarriorTeamSkillHideCmd extends AbstractCmd {
  hideWarriorList: FightWarriorView[] = [];
  hide = false;

  override run(): void {
    for (const fighter of this.hideWarriorList) if (!fighter.destroyed) fighter.hideHejiInfo(this.hide);
  }

  override recover(): void {
    super.recover();
    this.hideWarriorList = [];
    this.hide = false;
  }
}
