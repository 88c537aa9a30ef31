import { Updater } from '@/model/meta/Updater';

/** The arena between the servers. */
export class AreaArenaData extends Updater {
  myRank = 0;
  areaBestRank = 0;
  myFc = 0;
  arenaSeason: any = null;
  arenaFightTeam: any = null;
}
