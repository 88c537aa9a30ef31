import { Updater } from '@/model/meta/Updater';
import { type Beast, beastAt } from './Beast';
import type { FloorAward, TotalFloorAward } from './GoalAward';

/** A place in the rank of the beast's hunters. `id`: of the player; 0 while nobody holds it. */
export interface FestivalMonsterRank {
  id: number;
  name: string;
  rank: number;
  monsterFloor: number;
  bodyAssets: number;
  avatar: number;
  avatarBox: number;
}

/** The beast of the festival, how far the player has come with it, and all players together. */
export class FestivalBeast extends Updater {
  /** How many beasts the player has beaten, and what the present one has left. */
  monsterFloor = 0;
  monsterHp = 0;
  /** Empty until they were asked for. */
  monsterTemplateList: Beast[] = [];

  /** The firecrackers, the weakest first, and the one that the player throws; 0: none. */
  monsterAttItems: number[] = [];
  monsterSelectAtt = 0;
  autoMonster = false;

  /** The beast lies on the ground. The player has chased it so often, and may do so again with this chance, from 0 to 1. */
  monsterWeak = false;
  monsterWeakComboCount = 0;
  monsterComboRate = 0;

  monsterStageAwardList: FloorAward[] = [];
  monsterStageAwardDic: Record<number, FloorAward> = {};
  monsterStageReceived: number[] = [];

  monsterTotalAwardList: TotalFloorAward[] = [];
  monsterTotalAwardDic: Record<number, TotalFloorAward> = {};
  monsterTotalAwards: number[] = [];
  /** The beasts that all players have beaten. */
  monsterTotalFloor = 0;

  /** Null until the server has told who has beaten how many. */
  monsterRankList: FestivalMonsterRank[] | null = null;

  getCurrMonsterFloor(): number {
    return this.monsterFloor + 1;
  }

  getMonsterById(id: number): Beast | null {
    return beastAt(this.monsterTemplateList, id);
  }

  /** The first places, by their numbers. */
  getMonsterTop(count: number): Record<number, FestivalMonsterRank> {
    const best = (this.monsterRankList ?? []).filter(({ id, rank }) => id > 0 && rank <= count);
    return Object.fromEntries(best.map((entry) => [entry.rank, entry]));
  }

  /** Those who follow behind that place. */
  getMonsterPlayerList(place: number, count: number): FestivalMonsterRank[] {
    return (this.monsterRankList ?? []).filter(({ rank }) => rank > place && rank <= place + count);
  }

  /** What the player has ticked and chosen stays. */
  override dropValues(): void {
    const { monsterSelectAtt, autoMonster } = this;
    super.dropValues();
    Object.assign(this, { monsterSelectAtt, autoMonster });
  }
}
