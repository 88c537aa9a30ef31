/** What the frame of one channel's build offers. */
const frame = globalThis as { channlAchiEvement?(eventId: string): void };

/** Reports of the builds for the channels that count achievements. */
export class ZkQdUtil {
  static channlAchiEvement(eventId: string): void {
    frame.channlAchiEvement?.(eventId);
  }
}
