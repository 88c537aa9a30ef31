import { Updater } from '@/model/meta/Updater';

/** What the circle asks today. */
export class DailyQuestion extends Updater {
  /** 0: there is none. */
  id = 0;
  desc = '';
  answers: string[] = [];
  /** Known once the player has answered. */
  rightAnswer = '';
  /** The option that he has chosen, from 1; 0 before. */
  selectIndex = 0;
}
