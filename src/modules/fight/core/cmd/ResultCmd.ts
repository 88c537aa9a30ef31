import type { FightResultAction } from '@/model/meta/FightAction';
import type { FightRecord } from '@/model/meta/FightRecord';
import { AbstractCmd } from './AbstractCmd';

/** The fight is over: its result opens. */
export class ResultCmd extends AbstractCmd {
  action: FightResultAction | null = null;
  record: FightRecord | null = null;

  override recover(): void {
    super.recover();
    this.action = this.record = null;
  }
}
