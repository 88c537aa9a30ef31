import type { ButtonTabData } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import { CounterId } from '@/conf/profile/CounterId';
import type { Notice } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { CircleFavorService } from '@/model/service/activity/circle/CircleFavorService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { CircleFavorInteractView } from './CircleFavorInteractView';

export class CircleFavorInteractViewMediator extends ActivityScreenMediator<CircleFavorInteractView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.CIRCLE_FAVOR;
  private readonly service = this.getService(CircleFavorService);

  private get isJudged(): boolean {
    return !!GameData.circleActivityData.favorQuestion?.rightAnswer;
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData();
    view.on('TAB_SELECTED', this, this.onAnswer);
    view.nextBtn.on('click', this, () => this.service.randomQuestion());
    view.returnBtn.on('click', this, () => this.removeMediator(this));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CIRCLE_FAVOR_BEFORE_ANSWER', () => this.view.showContent(true));
    this.onNotify('CIRCLE_FAVOR_AFTER_ANSWER', () => this.view.showContent(false));
    this.onNotify('REQUEST_REFUSED', this.onRefused);
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('CIRCLE_FAVOR_CLOSE_INTERACT');
  }

  override onReconnected(): void {
    if (!this.isJudged) this.askAnew();
  }

  private onAnswer(tab: ButtonTabData<string>): void {
    const { view } = this;
    if (this.isJudged || view.isAsking) return;
    view.select(tab);
    this.service.answer(tab.label);
  }

  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>): void {
    if (object === 'circleFavorRO' && method === 'answer') this.askAnew();
  }

  /** The answer may have been judged while its result was lost: then there is another question, or none any more. */
  private askAnew(): void {
    this.view.release();
    if (GameData.profile.getCd(CounterId.CIRCLE_FAVOR_TALKS).getValue() > 0) this.service.randomQuestion();
    else this.view.showResult();
  }
}
