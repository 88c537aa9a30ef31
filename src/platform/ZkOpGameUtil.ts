/** What the frame of that build offers. */
const frame = globalThis as { reportOppoSdk?(type: number): void };

/** Reports to the platform of one mini-game build how far its players come. */
export class ZkOpGameUtil {
  static readonly REPORT_TYPE_GAME_SCENE = 1;
  static readonly REPORT_TYPE_BEGIN_CLICK_BTN = 2;

  static reportOppoSdk(type: number): void {
    frame.reportOppoSdk?.(type);
  }
}
