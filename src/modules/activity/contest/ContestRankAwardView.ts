import { type RankAward, RankAwardRow, RankPage } from '@/component';
import type { ContestRankAwardTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';
import { View } from '@/engine';
import { getRankPercent } from '@/model/meta/career/ContestData';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

const HEIGHT = 986;

class ContestRankAwardViewItem extends RankAwardRow<ContestRankAwardTemplate> {
  protected describe({ order, name, rankPercent: [from, to], awardItems }: ContestRankAwardTemplate): RankAward {
    const range = GameResource.fill('{0}%-{1}%', getRankPercent(from), getRankPercent(to < 0 ? 1 : to));
    return { first: order, last: order, awards: awardItems, label: [name, range] };
  }
}

/** What each share of the ranked players gets. */
export class ContestRankAwardView extends View {
  override createChildren(): void {
    super.createChildren();
    const page = this.addChild(new RankPage({ row: ContestRankAwardViewItem, height: HEIGHT }));
    const rows = GameConfig.getGroup('contestRankAward', 'type', GameData.globalInfo.contestType);
    page.setData({ rows: rows.sort((a, b) => a.id - b.id), place: GameData.contestData.getPlace() });
  }
}
