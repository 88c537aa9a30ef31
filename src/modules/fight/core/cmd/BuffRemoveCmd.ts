import type { FightAction } from '@/model/meta/FightAction';
import { AbstractCmd } from './AbstractCmd';

/** A buff leaves a fighter. */
export class BuffRemoveCmd extends AbstractCmd {
  action: FightAction | null = null;

  override recover(): void {
    super.recover();
    this.action = null;
  }
}
