import { RankStrip } from '@/component';
import type { Clan } from '@/model/meta/clan/Clan';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';

/** The five clans that have done most to their bosses. */
export class ClanBossKillRankPanelView extends RankStrip {
  constructor(clan: Clan) {
    super({ title: '傷害排行', button: true, side: 'left' });
    const draw = () =>
      this.setData(
        (clan.clanBossScoreRankList ?? []).map(({ clanId, rank, name, clanBossScore }) => ({
          key: clanId,
          place: rank,
          name,
          score: GameResource.getLongNumber(clanBossScore),
        })),
      );
    follow(this, clan, draw);
    draw();
  }
}
