import { Updater } from '@/model/meta/Updater';
import { DailyQuestion } from './DailyQuestion';

/** The circle's questions of the day: how many were answered rightly, and the gifts for them that were taken. */
export class DailyQuestions extends Updater {
  readonly currentQuestion = new DailyQuestion();
  dailyQuestionNum = 0;
  dailyQuestionReceives: number[] = [];

  /** The question, too: another one comes without the answer that the last one has had. */
  override dropValues(): void {
    super.dropValues();
    this.currentQuestion.dropData();
  }
}
