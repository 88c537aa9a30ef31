import { type RankAward, RankAwardRow, type Ranked, RankPage, RankRow, rankedPlayer } from '@/component';
import type { Named } from '@/component/layout';
import type { ClanForestRankTemplate } from '@/conf/clan/clan';
import { GameConfig } from '@/conf/GameConfig';
import type { ClanForest, ClanForestRankPlayer } from '@/model/meta/clan/ClanForest';
import { forestOf } from '@/model/meta/clan/ClanForest';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { ownClan } from '../members';
import type layout from './ClanForestRankView.layout';

const PODIUM = 3;
const HEIGHT = 916;

const describePlayer = (player: ClanForestRankPlayer): Ranked =>
  rankedPlayer(
    player,
    GameResource.fill('{0}分', GameResource.getLongNumber(player.score)),
    GameResource.fill('{0}級', player.level),
  );

class ClanForestRankViewItem extends RankRow<ClanForestRankPlayer> {
  protected describe = describePlayer;
}

class ClanForestAwardViewItem extends RankAwardRow<ClanForestRankTemplate> {
  protected describe({ ceil, floor, awards }: ClanForestRankTemplate): RankAward {
    const place = forestOf(ownClan()).getOwnRank()?.rank ?? 0;
    return { first: ceil, last: floor, awards, isOwn: place >= ceil && place <= floor };
  }
}

export interface ClanForestRankView extends Named<typeof layout> {}

/** Who has done how much in the forest, and what the places bring. */
export class ClanForestRankView extends AbstractPopup {
  private readonly ranks = new RankPage<ClanForestRankPlayer>({
    row: ClanForestRankViewItem,
    height: HEIGHT,
    podium: true,
  });
  private readonly awards = new RankPage<ClanForestRankTemplate>({ row: ClanForestAwardViewItem, height: HEIGHT });

  constructor(private readonly forest: ClanForest) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { rankList } = this.forest;
    const place = this.forest.getOwnRank()?.rank ?? 0;
    this.pageBox.addChildren(this.ranks, this.awards);
    this.ranks.setData({ best: rankList.slice(0, PODIUM).map(describePlayer), rows: rankList.slice(PODIUM), place });
    this.awards.setData({ rows: GameConfig.getSheetList('clanForestRank', 'id'), place });
    this.rankTab.on('click', this, this.showPage, [false]);
    this.awardTab.on('click', this, this.showPage, [true]);
    this.showPage(false);
  }

  private showPage(showsAwards: boolean): void {
    this.awardTab.selected = this.awards.visible = showsAwards;
    this.rankTab.selected = this.ranks.visible = !showsAwards;
  }
}
