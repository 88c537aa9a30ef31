import { Updater } from '@/model/meta/Updater';

/** What the circle asks today. */
export class DailyQuestion extends Updater {
  id = 0;
  desc = '';
  /** Empty while nothing is asked. */
  answers: string[] = [];
  /** Known once the player has answered. */
  rightAnswer = '';
  /** The option that he has chosen, from 1; 0 before. */
  selectIndex = 0;

  /** The player may answer it. */
  isOpen(): boolean {
    return this.answers.length > 0 && !this.selectIndex;
  }
}
