/*
 * Plays the named sound on the command's first frame only; in quick mode, or if that frame was
 * missed, it stays silent.
 */
import { SoundUtil } from '@/utils/SoundUtil';
import { AbstractCmd } from './AbstractCmd';

/** A sound plays. */
export class SoundCmd extends AbstractCmd {
  name = '';

  override run(currentTime: number): void {
    if (currentTime === this.regTime && !this.view.record.quickEndMode) SoundUtil.playSound(this.name);
  }

  override recover(): void {
    super.recover();
    this.name = '';
  }
}
