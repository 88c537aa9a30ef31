import { ClientConfig } from '@/conf/ClientConfig';
import { GameData } from '@/model/meta/GameData';
import { UrlUtil } from '@/utils/UrlUtil';
import { callPlatform } from './callPlatform';

/** What the Baidu and TT mini-games offer beyond the SDK. */
export class ZkBdGameUtil {
  /** Players share from the platform's own menu, which asks the game what to pass on. */
  static offerShare(): void {
    if (!ClientConfig.isZkBdGame()) return;
    callPlatform('swan', 'onShareAppMessage', () => ({ query: ZkBdGameUtil.getShareQuery() }));
  }

  /** TT has a button of its own for the customer service. `place`: where it is to lie on the canvas, in the page's pixels. */
  static showSettingCustomerButton(place: { left: number; top: number; width: number; height: number }): void {
    if (ClientConfig.isTTMiniGame()) callPlatform('tt', 'showCustomerButton', place);
  }

  static hideSettingCustomerButton(): void {
    if (ClientConfig.isTTMiniGame()) callPlatform('tt', 'hideCustomerButton');
  }

  /** Tells whoever follows a share who has sent it. */
  static getShareQuery(): string {
    const { gameId, id, name } = GameData.profile;
    if (!id) return '';
    let query = UrlUtil.appendParam('', gameId, 'gameId');
    query = UrlUtil.appendParam(query, id, 'profileId');
    return UrlUtil.appendParam(query, name, 'profileName').slice(1);
  }
}
