import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { AbstractCmd } from './AbstractCmd';
import { sineOut } from './easing';
import { leaveSide, sideOf } from './sides';

const HALF_SEEN = 0.75;

/** A fighter vanishes: he was swallowed, or has changed his form. From the first frame on nobody reaches him any more. */
export class WarriorDisappearCmd extends AbstractCmd {
  warriorId = 0;
  private warriorView: FightWarriorView | null = null;

  override run(currentTime: number): void {
    const { view } = this;
    const frame = this.frameOf(currentTime);
    if (frame <= 1) this.takeOut();
    const fighter = this.warriorView;
    if (!fighter) return;
    if (this.isLastFrame(currentTime)) {
      fighter.destroy();
      return;
    }
    if (view.record.quickEndMode) fighter.visible = false;
    else fighter.alpha = sineOut(frame - 1, HALF_SEEN, -HALF_SEEN, this.duration);
    fighter.hideBubble();
  }

  override recover(): void {
    // The field was cleared before he had quite gone.
    this.warriorView?.destroy();
    super.recover();
    this.warriorView = null;
  }

  private takeOut(): void {
    const { view, warriorId } = this;
    const fighter = view.warriorMap[warriorId];
    if (!fighter?.warrior) return;
    this.warriorView = fighter;
    delete view.warriorMap[warriorId];
    const formation = sideOf(view, fighter.warrior);
    if (leaveSide(formation, fighter.warrior)) formation.refreshFormation(true);
  }
}
