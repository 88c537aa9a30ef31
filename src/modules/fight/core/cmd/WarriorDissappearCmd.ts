import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { AbstractCmd } from './AbstractCmd';

/** A fighter vanishes: he was swallowed, or has changed his form. */
export class WarriorDissappearCmd extends AbstractCmd {
  warriorId = 0;
  /** Out of everybody's reach while he fades. */
  protected warriorView: FightWarriorView | null = null;

  override recover(): void {
    super.recover();
    this.warriorView = null;
  }
}
