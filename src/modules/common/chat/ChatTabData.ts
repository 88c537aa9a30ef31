import { Flagable } from '@/model/meta/Flagable';

/** One tab of the chat. */
export class ChatTabData extends Flagable {
  static readonly SELECTED = 1;

  /** Unread messages. */
  tipNum = 0;

  constructor(readonly tab: number) {
    super();
  }

  setTipNum(count: number): void {
    if (count === this.tipNum) return;
    this.tipNum = count;
    this.event('CHAT_TIP_NUM_CHANGE');
  }
}
