import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { AbstractCmd } from './AbstractCmd';

/** A fighter, or a clone of him, runs from one place to another. */
export class WarriorMoveCmd extends AbstractCmd {
  warriorView: FightWarriorView | null = null;
  startX = 0;
  startY = 0;
  endX = 0;
  endY = 0;
  /** Above 0: the clone that runs in his place. */
  cloneId = 0;
  /** The side to which he looks from: 8 or 4; 0 leaves it. */
  endSide = 0;
  warriorDepth = 0;

  override recover(): void {
    super.recover();
    this.warriorView = null;
    this.cloneId = this.endSide = this.warriorDepth = 0;
  }
}
