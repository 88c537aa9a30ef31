import { type Ranked, RankRow } from '@/component';
import type { ClanRank } from '@/model/meta/clan/ClanRank';
import { GameData } from '@/model/meta/GameData';

export const describeClan = (clan: ClanRank): Ranked => ({
  place: clan.rank,
  name: clan.name,
  badge: clan.badgeId,
  line: `盟主 ${clan.leaderName}`,
  score: `${clan.level}級`,
  isOwn: clan.id === GameData.profile.clanId,
});

/** A clan below the podium. */
export class RankClanTypeViewItem extends RankRow<ClanRank> {
  protected describe = describeClan;
}
