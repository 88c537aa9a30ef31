import { notBuilt, Service } from '@/core/mvc';
import type { ClanRank } from '@/model/meta/clan/ClanRank';
import { GameData } from '@/model/meta/GameData';

declare module '@/core/mvc' {
  interface Answers {
    2199: ClanRank[];
  }
  interface Notifications {
    CLAN_RANK_REFRESH: undefined;
  }
}

/** The clans and the player's own one. */
export class ClanService extends Service {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(2199, this.setClanRankList);
  }

  getClanRankList(): void {
    this.rpc('clanRO', 'getClanRankList');
  }

  checkDonateTips(): void {
    notBuilt('ClanService.checkDonateTips');
  }

  private setClanRankList(clans: ClanRank[]): void {
    const { clanData } = GameData;
    clanData.rankList = [...clans].sort((a, b) => a.rank - b.rank);
    const own = clans.find(({ id }) => id === clanData.clan?.id);
    if (own) clanData.clan.rank = own.rank;
    this.notify('CLAN_RANK_REFRESH');
  }
}
