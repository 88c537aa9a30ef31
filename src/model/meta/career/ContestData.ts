import { Updater } from '@/model/meta/Updater';

/** The career contests. */
export class ContestData extends Updater {
  fishTeam: any = null;
  /** A contest was left open: whether it goes on has to be asked. */
  checkLock = false;
  /** The player's best score in the hunting contest. */
  contestScore = 0;
  contestFlipInfo: any = null;
  puzzleInfo: any = null;
}
