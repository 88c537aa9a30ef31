import { AnswerRow, type Verdict } from '@/component';
import { GameData } from '@/model/meta/GameData';

/** An option of the day's question. Once the player has answered, each bears a mark. */
export class DailyQuestionAnswerItem extends AnswerRow {
  protected verdictOn(text: string): Verdict | null {
    const { selectIndex, rightAnswer } = GameData.profile.activityData.dailyQuestions.currentQuestion;
    return selectIndex ? { isRight: text === rightAnswer } : null;
  }
}
