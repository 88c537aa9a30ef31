import { Console } from '@/utils/Console';

/** What the frame of one channel's build offers. */
const frame = globalThis as { channlAchiEvement?(eventId: string): void; destoryAccount?(): void };

/** What the builds for the partner's channels do through the channel. */
export class ZkQdUtil {
  static channlAchiEvement(eventId: string): void {
    frame.channlAchiEvement?.(eventId);
  }

  /** Opens the channel's own page for deleting the account. */
  static destoryAccount(): void {
    if (frame.destoryAccount) frame.destoryAccount();
    else Console.info('the channel has no page for deleting an account');
  }
}
