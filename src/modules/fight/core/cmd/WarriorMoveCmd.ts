import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { Point } from '@/engine';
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
  /** Above 0: the figure is a clone, who shows from his first step on. */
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
    if (frame <= 1) this.setOut(fighter);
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

  private setOut(fighter: FightWarriorView): void {
    const { startX, startY, endX, endY } = this;
    fighter.depth = this.warriorDepth;
    // A series is translated at once: by now his stand point may be that of a run which is still to come.
    fighter.standPoint = new Point(endX, endY);
    if (this.cloneId > 0) fighter.visible = true;
    if (startX !== endX || startY !== endY) Object.assign(fighter.warrior!, { action: RUN, nextAction: '', frame: 0 });
  }
}
