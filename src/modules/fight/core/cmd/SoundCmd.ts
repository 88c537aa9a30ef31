import { AbstractCmd } from './AbstractCmd';

/** A sound plays. */
export class SoundCmd extends AbstractCmd {
  name = '';

  override recover(): void {
    super.recover();
    this.name = '';
  }
}
