/*
 * Hands the buff's action to the fighter it names; without an action, or with the fighter off the
 * field, nothing happens.
 */
import type { ActionWith } from '@/model/meta/fight/FightAction';
import { AbstractCmd } from './AbstractCmd';

/** A buff shows on a fighter. */
export class BuffAddCmd extends AbstractCmd {
  action: ActionWith<'warriorId'> | null = null;

  override run(): void {
    if (this.action) this.view.warriorMap[this.action.warriorId]?.addBuff(this.action);
  }

  override recover(): void {
    super.recover();
    this.action = null;
  }
}
