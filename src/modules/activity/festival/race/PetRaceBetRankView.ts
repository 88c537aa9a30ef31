import { type Ranked, RankPage, RankRow, rankedPlayer } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameData } from '@/model/meta/GameData';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';

const WIDTH = 680;
/** Between the title and the tabs. */
const [TOP, FOOT] = [104, 126];
const PODIUM = [1, 2, 3];

const describe = (player: PlayerRank): Ranked =>
  rankedPlayer(player, player.getContent(), GameResource.fill('{0}級', player.level));

export class PetRaceBetRankViewItem extends RankRow<PlayerRank> {
  protected describe = describe;
}

/** Who has guessed most races right. */
export class PetRaceBetRankView extends AbstractFullPopup {
  private readonly page = new RankPage<PlayerRank>({
    row: PetRaceBetRankViewItem,
    height: 900,
    width: WIDTH,
    podium: true,
    caption: '我的排名',
  });

  override createChildren(): void {
    super.createChildren();
    this.addChild(this.page).pos((ClientConfig.width - WIDTH) / 2, TOP);
    GameData.rankData.onUpdate(this, this.refresh);
    this.refresh();
  }

  override layout(): void {
    super.layout();
    this.page.height = ClientConfig.height - TOP - FOOT;
  }

  /** The data may still hold another list. */
  private refresh() {
    const { rankData, petRaceData } = GameData;
    if (rankData.type !== petRaceData.rankType) return;
    const top = rankData.getPlayerMapTop3();
    const best = PODIUM.map((place) => describe(top[place]));
    this.page.setData({ best, rows: rankData.getPlayerList(), place: Math.max(0, rankData.myRank) });
  }
}
