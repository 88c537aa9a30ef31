import { type RankAward, RankAwardRow, type Ranked, RankPage, RankRow, rankedPlayer } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import type { FestivalRemoveFloorRankAward } from '@/model/meta/festival/FestivalGameRank';
import type { PlayerRank } from '@/model/meta/rank/PlayerRank';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { airWarRank, type GameRank, removeFloorRank } from './gameRanks';

const WIDTH = 680;
/** Between the title and the tabs. */
const [TOP, FOOT] = [104, 126];
const PODIUM = [1, 2, 3];

const describePlayer =
  (rank: GameRank) =>
  (player: PlayerRank): Ranked =>
    rankedPlayer(player, rank.reached(player), GameResource.fill('{0}級', player.level));

class AirWarRankRow extends RankRow<PlayerRank> {
  protected describe = describePlayer(airWarRank);
}

class RemoveFloorRankRow extends RankRow<PlayerRank> {
  protected describe = describePlayer(removeFloorRank);
}

class GameRankAwardRow extends RankAwardRow<FestivalRemoveFloorRankAward> {
  protected describe({ rankGap: { floor, ceil }, awardItems }: FestivalRemoveFloorRankAward): RankAward {
    const label = ceil < 0 && floor > PODIUM.length ? `${floor - 1}+` : undefined;
    return { first: floor, last: ceil, awards: awardItems, label };
  }
}

/** A page of the rank. It shows what the server has told when it opened. */
abstract class GameRankPage<Source> extends AbstractFullPopup {
  protected abstract readonly page: RankPage<Source>;

  constructor(protected readonly rank: GameRank) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.addChild(this.page).pos((ClientConfig.width - WIDTH) / 2, TOP);
    this.draw();
  }

  override layout(): void {
    super.layout();
    this.page.height = ClientConfig.height - TOP - FOOT;
  }

  protected get best(): (Ranked | null)[] {
    const top = this.rank.getData()?.getPlayerMapTop3() ?? {};
    const describe = describePlayer(this.rank);
    return PODIUM.map((place) => top[place] && describe(top[place]));
  }

  protected abstract draw(): void;
}

export class GameRankListView extends GameRankPage<PlayerRank> {
  protected readonly page = new RankPage<PlayerRank>({
    row: this.rank === airWarRank ? AirWarRankRow : RemoveFloorRankRow,
    height: 900,
    width: WIDTH,
    podium: true,
    caption: '我的排名',
  });

  protected draw(): void {
    const data = this.rank.getData();
    this.page.setData({ best: this.best, rows: data?.getPlayerList ?? [], place: data?.myRank ?? 0 });
  }
}

export class GameRankAwardView extends GameRankPage<FestivalRemoveFloorRankAward> {
  protected readonly page = new RankPage<FestivalRemoveFloorRankAward>({
    row: GameRankAwardRow,
    height: 900,
    width: WIDTH,
    podium: true,
    caption: '我的排名',
    empty: '暫無獎勵',
  });

  protected draw(): void {
    const data = this.rank.getData();
    this.page.setData({ best: this.best, rows: data?.rankAwards ?? [], place: data?.myRank ?? 0 });
  }
}
