import { type Ranked, RankRow } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { shorten } from '@/component/list/lines';
import type { Clan } from '@/model/meta/clan/Clan';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

const MEMBERS_X = 454;
const MEMBERS = { font: 'body', size: 22, color: onPaper.text, align: 'center', valign: 'middle' } as const;
/** Of his name, up to the members. */
const LEADER_ROOM = 170;

export class ClanHallRankViewItem extends RankRow<Clan> {
  protected describe(clan: Clan): Ranked {
    return {
      place: clan.rank,
      name: `${clan.name} ${clan.level}級`,
      badge: clan.badgeId,
      line: `盟主：${shorten(clan.leaderName, LEADER_ROOM, 20, 'body')}`,
      score: GameResource.getLongNumber(clan.getTotalFc(), GameResource.TEN_MILLION),
      isOwn: clan.id === GameData.profile.clanId,
    };
  }

  protected override draw(entry: Ranked): void {
    super.draw(entry);
    const { members, memberLimit } = this.dataSource!;
    this.graphics.fillText(`${members}/${memberLimit}`, MEMBERS_X, this.height / 2, MEMBERS);
  }
}
