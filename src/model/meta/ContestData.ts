import { Updater } from './Updater';

/** The career contests. */
export class ContestData extends Updater {
  fishTeam: any = null;
  contestFlipInfo: any = null;
  puzzleInfo: any = null;
}
