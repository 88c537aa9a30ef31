import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { AbstractCmd } from './AbstractCmd';

/** A fighter fades in or out. */
export class WarriorFadeCmd extends AbstractCmd {
  warriorView: FightWarriorView | null = null;
  alphaFrom = 0;
  alphaTo = 0;

  override recover(): void {
    super.recover();
    this.warriorView = null;
  }
}
