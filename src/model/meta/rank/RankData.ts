import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { PlayerRank } from './PlayerRank';
import { RankTypeData } from './RankTypeData';

const PODIUM = [1, 2, 3];

export interface RankAnswer {
  type: number;
  rankList: Partial<PlayerRank>[];
  /** 0 or below: not ranked. */
  myRank: number;
}

/** The kinds of ranks, and the one list that came last. Event: "RANK_DATA_INFO_UPDATE", when the leaders are known. */
export class RankData extends Updater {
  /** Of the list. A screen shows the list only when this is its own type. */
  type = 0;
  rankList: PlayerRank[] = [];
  /** 0 or below: the player is not ranked. */
  myRank = 0;

  private types: Record<number, RankTypeData> = {};

  /** One for each row of the sheet. */
  get rankTypeMap(): Record<number, RankTypeData> {
    for (const { id } of GameConfig.getSheetList('rank', 'id')) this.types[id] ??= new RankTypeData(id);
    return this.types;
  }

  get rankTypeList(): RankTypeData[] {
    return Object.values(this.rankTypeMap);
  }

  override setData({ type, rankList = [], myRank = 0 }: RankAnswer): void {
    this.type = type;
    this.rankList = rankList.map((record) => PlayerRank.create(type, record)).sort((a, b) => a.rank - b.rank);
    this.myRank = myRank;
  }

  /** What a screen of that type may show: nothing while another list is here. */
  ofType(type: number | undefined): Pick<RankData, 'rankList' | 'myRank'> {
    return this.type === type ? this : { rankList: [], myRank: 0 };
  }

  /** Those below the podium. */
  getPlayerList(): PlayerRank[] {
    return this.rankList.filter(({ rank }) => rank > PODIUM.length);
  }

  /** By rank. A place that nobody holds has an entry without a player. */
  getPlayerMapTop3(): Record<number, PlayerRank> {
    const holder = (rank: number) =>
      this.rankList.find((entry) => entry.rank === rank) ?? PlayerRank.create(this.type, { rank });
    return Object.fromEntries(PODIUM.map((rank) => [rank, holder(rank)]));
  }
}
