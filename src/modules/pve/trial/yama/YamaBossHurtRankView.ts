import { type Ranked, RankPage, RankRow, rankedPlayer } from '@/component';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';

export const PAGE_HEIGHT = 912;

const describePlayer = (entry: PlayerRank): Ranked => rankedPlayer(entry, GameResource.getLongNumber(entry.score));

class YamaBossHurtRankViewItem extends RankRow<PlayerRank> {
  protected describe = describePlayer;
}

/** The sun stands behind the boss. */
const LANDSCAPE = 'ui/bg/result_hollow.png';

/** Who has hurt the boss most. */
export class YamaBossHurtRankView extends View {
  private readonly page = new RankPage({ row: YamaBossHurtRankViewItem, height: PAGE_HEIGHT, podium: LANDSCAPE });

  override createChildren(): void {
    super.createChildren();
    this.addChild(this.page);
    follow(this, GameData.rankData, this.draw);
    this.draw();
  }

  private draw(): void {
    const { rankData, yamaTierData } = GameData;
    // The client holds one list at a time, and it may be another one.
    if (rankData.type !== yamaTierData.getYamaBossTemplate()?.rankType) return;
    const best = Object.values(rankData.getPlayerMapTop3()).map(describePlayer);
    this.page.setData({ best, rows: rankData.getPlayerList(), place: rankData.myRank });
  }
}
