/*
 * Moves a figure's alpha along a sine curve from one value to another, landing exactly on the
 * target in the last frame.
 */
import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { AbstractCmd } from './AbstractCmd';
import { sineOut } from './easing';

/** A fighter fades in or out. */
export class WarriorFadeCmd extends AbstractCmd {
  warriorView: FightWarriorView | null = null;
  alphaFrom = 0;
  alphaTo = 0;

  override run(currentTime: number): void {
    const { warriorView: fighter, alphaFrom, alphaTo } = this;
    if (!fighter) return;
    fighter.alpha = this.isLastFrame(currentTime)
      ? alphaTo
      : sineOut(this.frameOf(currentTime) - 1, alphaFrom, alphaTo - alphaFrom, this.duration);
    // A hidden figure shows as soon as it has some alpha; one that reaches 0 keeps its flag.
    if (fighter.alpha !== 0) fighter.visible = true;
  }

  override recover(): void {
    super.recover();
    this.warriorView = null;
  }
}
