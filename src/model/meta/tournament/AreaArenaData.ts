import type { FightTeam } from '@/model/meta/fight/FightTeam';
import type { ArenaRankAward } from '@/model/meta/trial/ArenaRankAward';
import { Updater } from '@/model/meta/Updater';
import type { AreaArenaPlayer } from './AreaArenaPlayer';
import type { ArenaSeason } from './ArenaSeason';

const BEST = 3;

/** The arena between the servers. */
export class AreaArenaData extends Updater {
  myRank = 0;
  /** 0 until one is known. */
  areaBestRank = 0;
  myFc = 0;
  /** The last season, until the player has seen how it ended. */
  arenaSeason: ArenaSeason | null = null;
  /** The three groups that defend his rank. */
  arenaFightTeam: FightTeam | null = null;
  rankAwardList: ArenaRankAward[] = [];
  /** Whom the player may challenge. */
  playerList: AreaArenaPlayer[] = [];
  /** Those at the top of the ladder, from the first on. */
  rankList: AreaArenaPlayer[] = [];

  /** By their ranks. */
  getPlayerRankTop3(): Partial<Record<number, AreaArenaPlayer>> {
    return Object.fromEntries(this.rankList.filter(({ rank }) => rank <= BEST).map((player) => [player.rank, player]));
  }

  getPlayerRankOthers(): AreaArenaPlayer[] {
    return this.rankList.filter(({ rank }) => rank > BEST);
  }

  /** 0 while nobody is listed. */
  getLastRankNum(): number {
    return this.rankList.at(-1)?.rank ?? 0;
  }

  updateMyFc(): void {
    this.myFc = (this.arenaFightTeam?.formationList ?? []).reduce((sum, { fc }) => sum + fc, 0);
    this.update();
  }
}
