import { Updater } from '@/model/meta/Updater';

/** The arena of the player's server. */
export class ArenaData extends Updater {
  bestRank = 0;
  arenaRank = 0;
  arenaCount = 0;
  rankAwardList: any[] = [];
}
