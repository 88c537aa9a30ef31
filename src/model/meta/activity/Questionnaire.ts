import type { AwardItem } from '@/conf/item/AwardItem';
import { Updater } from '@/model/meta/Updater';
import type { Question } from './Question';

/** The questionnaire: when it was begun, ms, the last question that was answered, and whether none follows it. */
export class Questionnaire extends Updater {
  startQuestionnaireTime = 0;
  currQuestionId = 0;
  finishQuestionnaire = false;
  questionnaireReceived = false;
  questionnaireList: Question[] = [];
  questionnaireMap: Record<number, Question> = {};
  questionnaireAward: AwardItem[] | null = null;

  /** The question that follows this answer; null at the end. */
  getNextQuestion(templateId: number, answer: string): Question | null {
    return this.questionnaireMap[this.questionnaireMap[templateId]?.getNextId(answer) ?? 0] ?? null;
  }
}
