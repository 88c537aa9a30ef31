import { notBuilt } from '@/core/mvc';

/** What one partner's mini-game build offers beyond the SDK. */
export class WmMiniGameUtil {
  static navigateToMiniProgram(): void {
    notBuilt('WmMiniGameUtil.navigateToMiniProgram');
  }
}
