import { AnswerRow, type Verdict } from '@/component';
import { GameData } from '@/model/meta/GameData';

/** An answer to the favoured partner. Once he has heard one, each tells what it would have brought. */
export class CircleFavorInteractAnswerView extends AnswerRow {
  protected verdictOn(text: string): Verdict | null {
    const { favorQuestion: question } = GameData.circleActivityData;
    if (!question?.rightAnswer) return null;
    const isRight = text.toLowerCase() === question.rightAnswer.toLowerCase();
    return { isRight, note: `+${isRight ? question.bestExp : question.otherExp}` };
  }
}
