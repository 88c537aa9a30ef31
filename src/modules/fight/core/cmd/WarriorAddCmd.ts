import type { Point } from '@/engine';
import type { FightWarrior } from '@/model/meta/FightWarrior';
import { AbstractCmd } from './AbstractCmd';

/** A fighter flies in to his cell. */
export class WarriorAddCmd extends AbstractCmd {
  static override readonly duration = 8;
  static override readonly lockTime = 10;

  warrior: FightWarrior | null = null;
  /** Where he lands, if not on his cell. */
  point: Point | null = null;

  override recover(): void {
    super.recover();
    this.warrior = this.point = null;
  }
}
