import type { Point } from '@/engine';
import type { FightWarrior } from '@/model/meta/FightWarrior';
import { AbstractCmd } from './AbstractCmd';

/** A summoned fighter appears on his cell. */
export class WarriorSummonCmd extends AbstractCmd {
  static override readonly duration = 8;
  static override readonly lockTime = 10;

  warrior: FightWarrior | null = null;
  point: Point | null = null;
  /** What shows over him; -1: the usual. */
  warriorFlags = -1;

  override recover(): void {
    super.recover();
    this.warrior = this.point = null;
    this.warriorFlags = -1;
  }
}
