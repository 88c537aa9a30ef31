/*
 * Hands the action to the fighter it names, who drops the buff; if he is no longer on the field,
 * nothing happens.
 */
import type { ActionWith } from '@/model/meta/fight/FightAction';
import { AbstractCmd } from './AbstractCmd';

/** A buff leaves a fighter. */
export class BuffRemoveCmd extends AbstractCmd {
  action: ActionWith<'warriorId' | 'buffId'> | null = null;

  override run(): void {
    if (this.action) this.view.warriorMap[this.action.warriorId]?.removeBuff(this.action);
  }

  override recover(): void {
    super.recover();
    this.action = null;
  }
}
