/*
 * Feeds the current daily question from the profile to its view and passes the player's actions on
 * to DailyQuestionService: the index of an answer, the id of a gift, or the wish for another
 * question. The handlers leave the view alone; its data is set on registering and on reconnecting.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { DailyQuestionService } from '@/model/service/activity/circle/DailyQuestionService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { DailyQuestionView } from './DailyQuestionView';

export class DailyQuestionViewMediator extends ActivityScreenMediator<DailyQuestionView> {
  protected override readonly activityId = ActivityId.DAILY_QUESTION;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(DailyQuestionService);
    view.setData(GameData.profile.activityData.dailyQuestions.currentQuestion);
    view.on('E_ANSWER', this, (index: number) => service.answer(index));
    view.on('E_RECEIVE', this, (giftId: number) => service.receiveDailyQuestionGift(giftId));
    view.nextBtn.on('click', this, () => service.refreshQuestion());
  }

  /** An answer may have been judged while its result was lost. */
  override onReconnected(): void {
    // Read from the profile anew, because the question handed over in onRegister may no longer be
    // the current one.
    this.view.setData(GameData.profile.activityData.dailyQuestions.currentQuestion);
  }
}
