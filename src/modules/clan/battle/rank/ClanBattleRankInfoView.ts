import { type Ranked, RankRow } from '@/component';
import type { ClanBattleRank } from '@/model/meta/clan/ClanRank';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { ClanRankTabView } from '../../ClanRankTabView';

const PODIUM = [1, 2, 3];

const describeClan = ({
  rank,
  clanId,
  clanName,
  clanLevel,
  chiefName,
  battleScore,
  badgeId,
}: ClanBattleRank): Ranked =>
  clanId > 0
    ? {
        place: rank,
        badge: badgeId,
        isOwn: clanId === GameData.profile.clanId,
        name: GameResource.fill('{0} {1}級', clanName, clanLevel),
        line: GameResource.fill('盟主：{0}', chiefName),
        score: GameResource.fill('積分：{0}', battleScore),
      }
    : { place: rank, name: '' };

class ClanBattleRankInfoViewItem extends RankRow<ClanBattleRank> {
  protected describe = describeClan;
}

/** All clans by their score of the season. */
export class ClanBattleRankInfoView extends ClanRankTabView<ClanBattleRank> {
  constructor() {
    super({ row: ClanBattleRankInfoViewItem, podium: true, caption: '仙盟排名' });
    const { clanData } = GameData;
    const best = clanData.getClanBattleMapTop3();
    this.page.setData({
      best: PODIUM.map((place) => best[place] && describeClan(best[place])),
      rows: clanData.clanBattleRankList.slice(PODIUM.length),
      place: clanData.clanBattleRankNum,
    });
  }
}
