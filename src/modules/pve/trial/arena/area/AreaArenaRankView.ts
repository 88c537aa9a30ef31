import { type Ranked, RankPage, RankRow, rankedPlayer } from '@/component';
import type { Named } from '@/component/layout';
import { UNRANKED } from '@/component/rank/Ranked';
import type { AreaArenaData } from '@/model/meta/tournament/AreaArenaData';
import type { AreaArenaPlayer } from '@/model/meta/tournament/AreaArenaPlayer';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './AreaArenaRankView.layout';

const describePlayer = (player: AreaArenaPlayer): Ranked =>
  rankedPlayer(
    { ...player, profileId: player.id, name: `s${player.sid}.${player.name}` },
    { power: player.fc },
    `${player.level}級`,
  );

class AreaArenaRankViewItem extends RankRow<AreaArenaPlayer> {
  protected describe = describePlayer;
}

export interface AreaArenaRankView extends Named<typeof layout> {}

/** The best of all servers. */
export class AreaArenaRankView extends AbstractPopup {
  readonly page = new RankPage({
    row: AreaArenaRankViewItem,
    height: 1060,
    podium: true,
    caption: '我的排名',
    empty: '暫無更多排名',
  });
  private data: AreaArenaData | null = null;

  override createChildren(): void {
    super.createChildren();
    this.pageView.addChild(this.page);
  }

  setData(data: AreaArenaData): void {
    this.data = data;
    follow(this, data, this.draw);
    if (data.rankList.length) this.draw();
  }

  private draw(): void {
    const data = this.data!;
    const best = data.getPlayerRankTop3();
    const last = data.getLastRankNum();
    this.page.setData({
      best: [1, 2, 3].map((rank) => best[rank] && describePlayer(best[rank])),
      rows: data.getPlayerRankOthers(),
      place: last > 0 && data.myRank > 0 && data.myRank <= last ? data.myRank : UNRANKED,
    });
  }
}
