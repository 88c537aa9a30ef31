import { GameConfig } from '@/conf/GameConfig';
import { SDKManager } from './SDKManager';

/** Reports to the SDK of the regional edition. */
export class KVTGameUtil {
  static sdkAddEvent(templateId: number): void {
    const event = GameConfig.getKvtEventTemplate(templateId);
    if (event) SDKManager.trackSdk(event.key, {});
  }
}
