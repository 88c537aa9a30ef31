import { type RankAward, RankAwardRow } from '@/component';
import type { ClanRankAwardTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import type { Clan } from '@/model/meta/clan/Clan';
import { ClanRankTabView } from '../ClanRankTabView';
import { ownClan } from '../members';

class ClanBossRankAwardViewItem extends RankAwardRow<ClanRankAwardTemplate> {
  protected describe({ rankStart, rankEnd, awards }: ClanRankAwardTemplate): RankAward {
    const place = ownClan().bossScoreRankNum;
    return { first: rankStart, last: rankEnd, awards, isOwn: place >= rankStart && place <= rankEnd };
  }
}

/** What a clan's place brings its members at midnight. */
export class ClanBossRankAwardView extends ClanRankTabView<ClanRankAwardTemplate> {
  constructor(clan: Clan) {
    super({ row: ClanBossRankAwardViewItem, caption: '仙盟排名', empty: '暫無獎勵' });
    const place = clan.clanBossScoreRankList ? clan.bossScoreRankNum : '';
    this.page.setData({ rows: GameConfig.getSheetList('clanRankAward', 'id'), place });
  }
}
