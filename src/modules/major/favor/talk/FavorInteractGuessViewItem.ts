import { AnswerRow, type Verdict } from '@/component';
import type { FavorQuestion } from '@/model/meta/favor/FavorNpc';

/** An answer to a partner's question. Once he has judged, each bears a mark. */
export class FavorInteractGuessViewItem extends AnswerRow {
  /** Only one question is asked at a time. */
  static question: FavorQuestion | null = null;

  protected verdictOn(text: string): Verdict | null {
    const right = FavorInteractGuessViewItem.question?.rightAnswer;
    return right ? { isRight: text.toLowerCase() === right.toLowerCase() } : null;
  }
}
