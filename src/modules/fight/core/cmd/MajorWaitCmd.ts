import { AbstractCmd } from './AbstractCmd';

/** The fight waits for the player; by itself, it chooses for him. */
export class MajorWaitCmd extends AbstractCmd {
  override run(): void {
    this.view.checkAutoSelectSkill();
  }
}
