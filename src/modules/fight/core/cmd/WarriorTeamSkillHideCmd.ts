import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { AbstractCmd } from './AbstractCmd';

/** Bars and buffs of fighters are hidden or shown. */
export class WarriorTeamSkillHideCmd extends AbstractCmd {
  hideWarriorList: FightWarriorView[] = [];
  hide = false;

  override recover(): void {
    super.recover();
    this.hideWarriorList = [];
    this.hide = false;
  }
}
