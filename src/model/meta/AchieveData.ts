import { Updater } from './Updater';

/** Achievements, their levels and awards. */
export class AchieveData extends Updater {
  achieveMap: Record<number, any> = {};
  rankList: any[] = [];
  levelAwardList: any[] = [];
}
