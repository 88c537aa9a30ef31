import { Updater } from './Updater';

/** The rank list on show. */
export class RankData extends Updater {
  type = 0;
  rankList: any[] = [];
  myRank: any = null;
}
