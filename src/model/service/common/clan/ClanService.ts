import type { ClanRank } from '@/model/meta/clan/ClanRank';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { ClanForests } from './ClanForests';

declare module '@/core/mvc' {
  interface Answers {
    2199: ClanRank[];
  }
  interface Notifications {
    CLAN_RANK_REFRESH: undefined;
  }
}

/**
 * The clans and the player's own one. It is a chain of files: `ClanBase`, `ClanEntry`, `ClanMembership`, `ClanWelfare`,
 * `ClanBoss`, `ClanGuards`, `ClanForests`.
 */
export class ClanService extends ClanForests {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(2199, this.setClanRankList);
  }

  override onInitialize(): void {
    super.onInitialize();
    DateUtil.onDaily(this, this.checkDaily);
    // A reconnect brings back no dot that the player has cleared.
    if (GameData.reconnect) this.checkTip();
    else this.checkDaily();
  }

  override onUninitialize(): void {
    super.onUninitialize();
    DateUtil.offDaily(this, this.checkDaily);
  }

  getClanRankList(): void {
    this.rpc('clanRO', 'getClanRankList');
  }

  private setClanRankList(clans: ClanRank[] = []) {
    const { clanData } = GameData;
    clanData.rankList = [...clans].sort((a, b) => a.rank - b.rank);
    const own = clans.find(({ id }) => id === clanData.clan?.id);
    if (own && clanData.clan) clanData.clan.rank = own.rank;
    this.notify('CLAN_RANK_REFRESH');
  }

  private checkDaily() {
    const { clanData } = GameData;
    clanData.showJoinRed = clanData.shopRed = true;
    this.checkTip();
  }
}
