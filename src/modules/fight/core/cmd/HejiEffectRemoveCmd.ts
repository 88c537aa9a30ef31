import { AbstractCmd } from './AbstractCmd';

/** The light of a team skill leaves a fighter. */
export class HejiEffectRemoveCmd extends AbstractCmd {
  warriorId = 0;

  override run(): void {
    this.view.warriorMap[this.warriorId]?.removeHejiEffect();
  }
}
