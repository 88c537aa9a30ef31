import { ClientConfig } from '@/conf/ClientConfig';
import { GameData } from '@/model/meta/GameData';
import { UrlUtil } from '@/utils/UrlUtil';
import { callPlatform } from './callPlatform';

/** The platform's own way to start one of its pages inside a mini-program. */
const START_APP = 'alipays://platformapi/startapp';

const frame = globalThis as { navigateToMiniProgramBySchema?(link: string): void };

/** What the mini-game platforms offer around the game: their club, their side bar and their home page. */
export class ZkMiniGameUtil {
  /** The platform's own button, which leads into the club as well. */
  static showGameClubButton(): void {
    if (!ClientConfig.hasGameClub()) return;
    callPlatform('wx', 'showGameClubButton', { success: () => GameData.profile.event('GAME_CLUB_ENTER') });
  }

  static hideGameClubButton(): void {
    if (ClientConfig.hasGameClub()) callPlatform('wx', 'hideGameClubButton');
  }

  /** The player has last come into the game from the side bar. */
  static isFromSideBar(): boolean {
    return ClientConfig.isTTMiniGame() && callPlatform('tt', 'getEnterOptionsSync')?.location === 'sidebar_card';
  }

  /** Quests reward who opens the mini-game from the platform's game centre. */
  static isFromAlipayGameCenter(): boolean {
    return ClientConfig.isZkAliGame() && callPlatform('my', 'getEnterOptionsSync')?.query?.chInfo === 'gamecenter';
  }

  static openSideBar(): void {
    if (ClientConfig.isTTMiniGame()) callPlatform('tt', 'navigateToScene', { scene: 'sidebar' });
  }

  /** Opens the page on which the game is added to the home page. False where the host can't. */
  static openAddHomePage(): boolean {
    if (!frame.navigateToMiniProgramBySchema) return false;
    const query = {
      appId: ClientConfig.miniProgramId,
      url: UrlUtil.appendParam(ClientConfig.addHomeUrl, 'sync', 'caprMode'),
      chInfo: 'gamesetlattice',
      sms: 'YES',
      appClearTop: 'false',
    };
    const pairs = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
    frame.navigateToMiniProgramBySchema(`${START_APP}?${pairs.join('&')}`);
    return true;
  }
}
