import { Updater } from './Updater';

/** What the story review shows of each chapter. */
export class QuestsSeeInfoData extends Updater {
  questsSeeInfoList: any[] = [];
}
