/*
 * Asks the server for rank lists and their leaders, and writes what comes back into
 * GameData.rankData. A request returns nothing: the answers arrive later as messages 1901 and
 * 1902, whose handlers fill the shared data first and tell the listeners afterwards.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { RankAnswer } from '@/model/meta/RankData';

interface FirstPlace {
  type: number;
  name: string;
  score: number;
  bodyAssets: number;
  level: number;
  avatar: number;
  avatarBox: number;
}

/** Rank lists, and who leads them. */
export class RankService extends Service {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(1901, this.setRankList);
    this.onRpc(1902, this.setRankInfo);
  }

  /** Who leads each list. */
  getRankInfo(): void {
    this.rpc('rankRO', 'getRankInfo');
  }

  getRankList(type: number): void {
    // The template decides which call goes out. A type without a template counts as a plain list,
    // since the optional chain gives undefined.
    if (GameConfig.getRankTemplate(type)?.area) this.getAreaRankList(type);
    else this.rpc('rankRO', 'getRankList', [type]);
  }

  /** Across all servers. */
  getAreaRankList(type: number): void {
    this.rpc('rankRO', 'getAreaRankList', [type]);
  }

  private setRankList(answer: RankAnswer): void {
    GameData.rankData.setData(answer);
    GameData.rankData.update();
    this.notify('REVEL_RANK_DATA_UPDATE');
  }

  private setRankInfo(places: FirstPlace[]): void {
    const { rankData } = GameData;
    for (const place of places) {
      const type = rankData.rankTypeMap[place.type];
      // A list that the client has no entry for is passed over, and the places after it are still
      // taken.
      if (!type) continue;
      type.firstName = place.name;
      type.firstScore = place.score;
      type.firstAssets = place.bodyAssets;
      type.firstLevel = place.level;
      type.firstAvatar = place.avatar;
      type.firstAvatarBox = place.avatarBox;
    }
    rankData.event('RANK_DATA_INFO_UPDATE');
  }
}
