import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { PlayerRank } from '@/model/meta/rank/PlayerRank';
import { Updater } from '@/model/meta/Updater';

const PODIUM = 3;

/** What some places of a game's rank will get. */
export interface FestivalRemoveFloorRankAward {
  /** The first and the last of the places; `ceil` below 0: all who follow. */
  rankGap: { floor: number; ceil: number };
  awardItems: AwardItem[];
}

export interface GameRankRecord {
  rankAwards: { rankGap: FestivalRemoveFloorRankAward['rankGap']; awardItems: Goods[] }[] | null;
  rankList: Partial<PlayerRank>[] | null;
  /** Without it the list tells. */
  myRank?: number;
}

/** A game of the festival, and who has come how far in it. */
export abstract class FestivalGameRank extends Updater {
  rankAwards: FestivalRemoveFloorRankAward[] = [];
  rankList: PlayerRank[] = [];
  /** 0: none. */
  myRank = 0;
  /** What a game a day brings. */
  award: AwardItem[] = [];

  /** Those who don't stand on the podium. */
  get getPlayerList(): PlayerRank[] {
    const best = Object.values(this.getPlayerMapTop3());
    return this.rankList.filter((player) => !best.includes(player));
  }

  /** By place. Of two who share one, the first stands there. */
  getPlayerMapTop3(): Record<number, PlayerRank> {
    const best = this.rankList.filter(({ rank }) => rank > 0 && rank <= PODIUM).reverse();
    return Object.fromEntries(best.map((player) => [player.rank, player]));
  }

  setRank({ rankAwards, rankList, myRank }: GameRankRecord): void {
    this.rankAwards = (rankAwards ?? []).map(({ rankGap, awardItems }) => ({
      rankGap,
      awardItems: AwardItem.generate(awardItems),
    }));
    this.rankList = (rankList ?? []).map((entry) => PlayerRank.create(0, entry));
    this.myRank = myRank ?? this.rankList.find(({ profileId }) => profileId === GameData.profile.id)?.rank ?? 0;
  }
}
