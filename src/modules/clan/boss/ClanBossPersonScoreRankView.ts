import { type Ranked, RankRow, rankedPlayer } from '@/component';
import type { Clan } from '@/model/meta/clan/Clan';
import type { ClanMember } from '@/model/meta/clan/ClanMember';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { ClanRankTabView } from '../ClanRankTabView';

const PODIUM = 3;

const describeMember = (member: ClanMember): Ranked =>
  rankedPlayer(
    { ...member, rank: member.bossScoreRank },
    GameResource.fill('{0}傷害', GameResource.getLongNumber(member.bossScore)),
    GameResource.fill('{0}級', member.level),
  );

class ClanBossPersonScoreRankViewItem extends RankRow<ClanMember> {
  protected describe = describeMember;
}

/** The members by what they have done to the boss today. */
export class ClanBossPersonScoreRankView extends ClanRankTabView<ClanMember> {
  constructor(clan: Clan) {
    super({ row: ClanBossPersonScoreRankViewItem, podium: true });
    const draw = () => {
      const best = Object.values(clan.getPlayerMapTop3()).map(describeMember);
      const rows = clan.getPlayerList().slice(PODIUM);
      this.page.setData({ best, rows, place: GameData.clanData.self?.bossScoreRank ?? 0 });
    };
    follow(this, clan, draw);
    draw();
  }
}
