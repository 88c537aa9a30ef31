import { notBuilt } from '@/core/mvc';

/** Reports to the platform of one mini-game build how far its players come. */
export class ZkOpGameUtil {
  static readonly REPORT_TYPE_GAME_SCENE = 1;
  static readonly REPORT_TYPE_BEGIN_CLICK_BTN = 2;

  static reportOppoSdk(_type: number): void {
    notBuilt('ZkOpGameUtil.reportOppoSdk');
  }
}
