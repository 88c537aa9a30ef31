import { type Ranked, RankRow } from '@/component';
import type { Clan, ClanBossRank } from '@/model/meta/clan/Clan';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { ClanRankTabView } from '../ClanRankTabView';

const PODIUM = 3;

const describeClan = ({ clanId, rank, name, level, badgeId, clanBossScore }: ClanBossRank): Ranked => ({
  place: rank,
  name: GameResource.fill('{0} {1}級', name, level),
  badge: badgeId,
  isOwn: clanId === GameData.profile.clanId,
  score: GameResource.fill('{0}傷害', GameResource.getLongNumber(clanBossScore)),
});

class ClanBossScoreRankViewItem extends RankRow<ClanBossRank> {
  protected describe = describeClan;
}

/** The clans by what their members have done to their bosses today. */
export class ClanBossScoreRankView extends ClanRankTabView<ClanBossRank> {
  constructor(clan: Clan) {
    super({ row: ClanBossScoreRankViewItem, podium: true, caption: '仙盟排名' });
    const draw = () => {
      const clans = clan.clanBossScoreRankList;
      if (!clans) return;
      const best = clans.slice(0, PODIUM).map(describeClan);
      this.page.setData({ best, rows: clans.slice(PODIUM), place: clan.bossScoreRankNum });
    };
    follow(this, clan, draw);
    draw();
  }
}
