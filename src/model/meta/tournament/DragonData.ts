import { Updater } from '@/model/meta/Updater';

/** The dragon tournament. */
export class DragonData extends Updater {
  apply: any = null;
  recruitedList: any[] = [];
  unrecruitedList: any[] = [];
  finalsRound = 0;
}
