/*
 * Fetches rank lists and the leader of each list, and puts them into the shared GameData.rankData.
 * A list goes whole to rankData.change, while leaders are copied field by field into the rank
 * types already known. Listeners are told after the data is written, so they can read it at once.
 * Changes to the player's own profile are carried into the loaded list without a new request.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { RankAnswer } from '@/model/meta/rank/RankData';

interface FirstPlace {
  type: number;
  profileId?: number;
  name: string;
  score: number;
  bodyAssets: number;
  level: number;
  avatar: number;
  avatarBox: number;
}

declare module '@/core/mvc' {
  interface Answers {
    1901: RankAnswer;
    1902: FirstPlace[];
  }
  interface Notifications {
    REVEL_RANK_DATA_UPDATE: undefined;
  }
}

/** Rank lists, and who leads them. */
export class RankService extends Service {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(1901, this.setRankList);
    this.onRpc(1902, this.setRankInfo);
  }

  override onInitialize(): void {
    super.onInitialize();
    GameData.profile.onUpdate(this, this.showOwnLook);
  }

  /** Who leads each list. */
  getRankInfo(): void {
    this.rpc('rankRO', 'getRankInfo');
  }

  getRankList(type: number): void {
    // The template decides: type 51 in the tests has area set and goes to getAreaRankList. A type
    // without a template takes the plain call.
    if (GameConfig.getRankTemplate(type)?.area) this.getAreaRankList(type);
    else this.rpc('rankRO', 'getRankList', [type]);
  }

  /** Across all servers. */
  getAreaRankList(type: number): void {
    this.rpc('rankRO', 'getAreaRankList', [type]);
  }

  /** A list that has come already shows the player's new name or head, too. */
  private showOwnLook(): void {
    const { rankData, profile } = GameData;
    const { id, name, avatar, avatarBox } = profile;
    const own = rankData.rankList.find(({ profileId }) => profileId === id);
    // Nothing is redrawn if the player is not in the loaded list, or if all three fields already
    // match.
    if (!own || (own.name === name && own.avatar === avatar && own.avatarBox === avatarBox)) return;
    own.setData({ name, avatar, avatarBox });
    rankData.update();
  }

  private setRankList(answer: RankAnswer): void {
    GameData.rankData.change(answer);
    this.notify('REVEL_RANK_DATA_UPDATE');
  }

  /**
   * An answer without a body counts as no places; the event is still sent.
   */
  private setRankInfo(places: FirstPlace[] = []): void {
    const { rankData } = GameData;
    for (const place of places) {
      const type = rankData.rankTypeMap[place.type];
      if (!type) continue;
      type.firstName = place.name;
      // An answer may leave out the id, and 0 then replaces that of the former leader.
      type.firstProfileId = place.profileId ?? 0;
      type.firstScore = place.score;
      type.firstAssets = place.bodyAssets;
      type.firstLevel = place.level;
      type.firstAvatar = place.avatar;
      type.firstAvatarBox = place.avatarBox;
    }
    rankData.event('RANK_DATA_INFO_UPDATE');
  }
}
