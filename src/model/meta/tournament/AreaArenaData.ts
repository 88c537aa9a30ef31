import type { FightTeam } from '@/model/meta/fight/FightTeam';
import type { ArenaRankAward } from '@/model/meta/trial/ArenaRankAward';
import { Updater } from '@/model/meta/Updater';
import type { ArenaSeason } from './ArenaSeason';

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

  updateMyFc(): void {
    this.myFc = (this.arenaFightTeam?.formationList ?? []).reduce((sum, { fc }) => sum + fc, 0);
    this.update();
  }
}
