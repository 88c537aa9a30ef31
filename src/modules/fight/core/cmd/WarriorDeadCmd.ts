/*
 * Fades a fallen fighter frame by frame, then on the last frame takes him off his side's list and
 * the map and destroys him, so that a later run finds no entry and does nothing.
 */
import { GuideView } from '@/core/ui';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { AbstractCmd } from './AbstractCmd';
import { sineInOut } from './easing';
import { leaveSide } from './sides';

/** A fighter falls and is gone. */
export class WarriorDeadCmd extends AbstractCmd {
  warriorId = 0;

  override run(currentTime: number): void {
    const { view, warriorId } = this;
    const { attacker, defender, quickEndMode } = view.record;
    const fighter = view.warriorMap[warriorId];
    const warrior = fighter?.warrior;
    if (!fighter || !warrior) return;
    if (this.isLastFrame(currentTime)) {
      // leaveSide passes over a list he is not in, so both can be asked without looking up his
      // side.
      leaveSide(attacker, warrior);
      leaveSide(defender, warrior);
      delete view.warriorMap[warriorId];
      fighter.destroy();
    } else {
      if (quickEndMode) fighter.visible = false;
      else fighter.alpha = sineInOut(this.frameOf(currentTime), 1, -1, this.duration);
      fighter.hideBubble();
    }
    if (warrior.side !== SIDE_ATTACKER) return;
    attacker.getMajorWarrior()?.event('QI_UPDATE');
    GuideView.check();
  }
}
