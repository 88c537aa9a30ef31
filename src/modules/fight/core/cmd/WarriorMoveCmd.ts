import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { AbstractCmd } from './AbstractCmd';
import { sineInOut } from './easing';

const RUN = 'run';
const READY = 'prepare';

/** A fighter, or a clone of him, runs from one place to another. */
export class WarriorMoveCmd extends AbstractCmd {
  warriorView: FightWarriorView | null = null;
  startX = 0;
  startY = 0;
  endX = 0;
  endY = 0;
  /** Above 0: the clone that runs in his place. */
  cloneId = 0;
  /** The side to which he looks from then on: 8 or 4; 0 leaves it. */
  endSide = 0;
  /** Above 0 he is drawn before those who have run out earlier. */
  warriorDepth = 0;

  override run(currentTime: number): void {
    const { warriorView: fighter, view, startX, startY, endX, endY, duration } = this;
    if (!fighter?.warrior || fighter.destroyed) return;
    const frame = this.frameOf(currentTime);
    const { warrior } = fighter;
    if (frame <= 1) {
      fighter.depth = this.warriorDepth;
      if (duration > 1) Object.assign(warrior, { action: RUN, nextAction: '', frame: 0 });
    }
    if (view.record.quickEndMode || this.isLastFrame(currentTime)) {
      fighter.pos(endX, endY);
      if (this.endSide) warrior.dir = this.endSide;
      if (warrior.action === RUN) Object.assign(warrior, { action: READY, frame: 0 });
    } else {
      fighter.pos(sineInOut(frame, startX, endX - startX, duration), sineInOut(frame, startY, endY - startY, duration));
    }
    view.adjustDepth();
  }

  override recover(): void {
    super.recover();
    this.warriorView = null;
    this.cloneId = this.endSide = this.warriorDepth = 0;
  }
}
