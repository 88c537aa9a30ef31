/*
 * Waits until the command's last frame and then opens the result that suits the kind of fight.
 * Hang-up fights only send a notice with the result and the record, sword training has a result of
 * its own, and the rest share the common one.
 */
import { Facade } from '@/core/mvc';
import type { FightResultAction } from '@/model/meta/fight/FightAction';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { FightResultCmd, SwordTrainFightResultCmd } from '../../commands';
import { AbstractCmd } from './AbstractCmd';

const SWORD_TRAINING = 28;
const HANG_UP = 33;
/** Seconds until the result closes by itself. */
const COUNT_DOWN = 10;

declare module '@/core/mvc' {
  interface Notifications {
    HANG_UP_FIGHT_RESULT: { result: FightResultAction; record: FightRecord };
  }
}

/** The fight is over: its result opens, unless the fight itself is closing. */
export class ResultCmd extends AbstractCmd {
  action: FightResultAction | null = null;
  record: FightRecord | null = null;

  override run(currentTime: number): void {
    const { action: result, record, view } = this;
    // With regTime 100 and duration 5, frame 104 is the fifth, so the result opens there and not
    // before.
    if (!result || !record || !this.isLastFrame(currentTime) || !view.isOpen()) return;
    if (record.type === HANG_UP) Facade.notify('HANG_UP_FIGHT_RESULT', { result, record });
    else if (record.type === SWORD_TRAINING) SwordTrainFightResultCmd.start({ result, record, countDown: COUNT_DOWN });
    else FightResultCmd.start({ result, record, countDown: COUNT_DOWN });
  }

  override recover(): void {
    super.recover();
    this.action = this.record = null;
  }
}
