/*
 * Opens the banner on the command's first frame, if the view is open, and then updates that one
 * shared instance on later runs. A command whose first frame was missed opens none.
 */
import { FightWaveResultEffect } from '../FightWaveResultEffect';
import { AbstractCmd } from './AbstractCmd';

/** A banner tells who has won the wave. */
export class FightWaveResultEffectCmd extends AbstractCmd {
  static override readonly duration = 10;
  static override readonly lockTime = 8;

  /** 1 won, 2 lost. */
  result = 0;

  override run(currentTime: number): void {
    const { instance } = FightWaveResultEffect;
    if (instance) instance.update(currentTime);
    else if (currentTime === this.regTime && this.view.isOpen()) {
      FightWaveResultEffect.show(this.result, this.regTime, this.duration);
    }
  }

  override recover(): void {
    // The banner is held in a static field, so one left behind would be taken for the next
    // command's.
    FightWaveResultEffect.instance?.destroy();
    super.recover();
  }
}
