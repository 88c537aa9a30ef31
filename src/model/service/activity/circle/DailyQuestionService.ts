/*
 * Carries the daily questions between the server and one shared record in the player's profile.
 * Requests change nothing here by themselves: the record is written when an answer arrives, and
 * also emptied when the activity starts or stops. After each such change showQuestion updates the
 * question and has the tip counted again.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { AwardResultView } from '@/core/ui';
import type { DailyQuestion } from '@/model/meta/circle/DailyQuestion';
import { GameData } from '@/model/meta/GameData';
import type { Fields } from '@/model/meta/Updater';
import { DailyService, REMOTE } from '../DailyService';

const TAB = 3100804;

declare module '@/core/mvc' {
  interface Answers {
    46705: { answer: string; selectIndex: number; result: boolean };
    46706: Fields<DailyQuestion>; // the next question
    46707: number; // the gift for right answers that was taken
  }
}

/** The circle's daily questions, and gifts for a number of right answers. */
export class DailyQuestionService extends DailyService {
  private readonly record = GameData.profile.activityData.dailyQuestions;

  override onRegister() {
    super.onRegister();
    this.onRpc(46705, this.setAnswer);
    this.onRpc(46706, this.setQuestion);
    this.onRpc(46707, this.setReceiveDailyQuestionGift);
    this.onActivity(ActivityId.DAILY_QUESTION, { start: this.reset, stop: this.reset });
  }

  /** `index`: of the option, from 1. */
  answer(index: number): void {
    // A question that is not open sends nothing. The choice is not written down here either:
    // selectIndex changes when 46705 comes back.
    if (this.record.currentQuestion.isOpen()) this.rpcOnce(REMOTE, 'answer', [index], null);
  }

  /** The next one. */
  refreshQuestion(): void {
    this.rpcOnce(REMOTE, 'refreshQuestion');
  }

  receiveDailyQuestionGift(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveDailyQuestionGift', [templateId]);
  }

  /** Another run begins with nothing, too. */
  private reset() {
    // The count, the gifts taken and the question go together; with one of them left over, the tip
    // of a new run would be reckoned from the last one.
    this.record.dailyQuestionNum = 0;
    this.record.dailyQuestionReceives = [];
    this.record.currentQuestion.dropData();
    this.showQuestion();
  }

  protected override dependsOn() {
    return [GameData.profile.getCd(CounterId.DAILY_QUESTIONS), GameData.featureData.getFeature(TAB)];
  }

  protected countTip() {
    const { featureData, profile } = GameData;
    // While the tab is closed its tip stays as it is; it is not set to 0.
    if (!featureData.isFeatureOpen(TAB)) return;
    const { dailyQuestionReceives: taken, dailyQuestionNum: right } = this.record;
    // A gift is due from the right answer that reaches needQuestion, until its id is among those
    // taken. With 5 right answers, a gift that needs 5 is due and one that needs 6 is not.
    const isDue = GameConfig.getSheetList('dailyQuestionGift', 'id').some(
      ({ id, needQuestion }) => right >= needQuestion && !taken.includes(id),
    );
    // Gifts add 1 at most, however many are due, while questions are added by number: 3 questions
    // left and two gifts due make 1 + 3 = 4.
    featureData.getFeature(TAB).setTipNum(+isDue + profile.getCd(CounterId.DAILY_QUESTIONS).getValue());
  }

  private setQuestion(question: Fields<DailyQuestion>) {
    this.answered('refreshQuestion');
    // It may come without the fields of an answer.
    this.record.currentQuestion.dropData();
    // Without the drop just before, a question that comes without rightAnswer and selectIndex
    // would keep those of the last one.
    this.record.currentQuestion.setData(question);
    this.showQuestion();
  }

  private setAnswer({ answer, selectIndex, result }: { answer: string; selectIndex: number; result: boolean }) {
    this.answered('answer');
    // Lays two fields over the question that is there; its id and options stay.
    this.record.currentQuestion.setData({ rightAnswer: answer, selectIndex });
    // The message brings no total, so right answers are added up here, before the tip compares
    // them with needQuestion.
    if (result) this.record.dailyQuestionNum++;
    this.showQuestion();
  }

  private setReceiveDailyQuestionGift(giftId: number) {
    this.answered('receiveDailyQuestionGift', giftId);
    // Listed before showQuestion, so that the tip no longer takes this gift for a due one.
    this.record.dailyQuestionReceives = [...this.record.dailyQuestionReceives, giftId];
    this.showQuestion();
    // A gift without a template shows an empty list of awards.
    AwardResultView.alert({ awardList: GameConfig.getDailyQuestionGiftTemplate(giftId)?.awardList ?? [] });
  }

  private showQuestion() {
    this.record.currentQuestion.update();
    this.checkTip();
  }
}
