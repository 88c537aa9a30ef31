import { type Ranked, RankPage, RankRow, rankedPlayer } from '@/component';
import { View } from '@/engine';
import type { ContestRankItem } from '@/model/meta/career/ContestRankItem';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

const HEIGHT = 986;

const describe = (entry: ContestRankItem): Ranked =>
  rankedPlayer(entry, GameResource.fill('{0}積分', entry.score), GameResource.fill('{0}級', entry.level));

class ContestRankListViewItem extends RankRow<ContestRankItem> {
  protected describe = describe;
}

/** The best three of the contest, the other listed places and the player's own. */
export class ContestRankListView extends View {
  override createChildren(): void {
    super.createChildren();
    const { contestData } = GameData;
    const tip = '排行榜前20的玩家固定獲得最高檔獎勵';
    const page = this.addChild(new RankPage({ row: ContestRankListViewItem, height: HEIGHT, podium: true, tip }));
    const best = contestData.getPlayerMapTop3();
    page.setData({
      best: [1, 2, 3].map((rank) => best[rank] && describe(best[rank])),
      rows: contestData.getPlayerList(),
      place: contestData.getPlace(),
      score: GameResource.fill('{0}積分', contestData.contestScore),
    });
  }
}
