import { CounterId } from '@/conf/profile/CounterId';
import type { Notice } from '@/core/mvc';
import { AwardResultView, CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DailyLotteryService } from '@/model/service/activity/welfare/DailyLotteryService';
import { AbstractFullPopupMediator } from '@/view';
import type { DailyLotteryView, DrawStop } from './DailyLotteryView';

const RULE = 5701;

export class DailyLotteryViewMediator extends AbstractFullPopupMediator<DailyLotteryView> {
  override hideRes = true;
  /** The place of the prize, from 1, until it has been shown. */
  private endPos = 0;
  /** A new day has brought other prizes while the light was running. */
  private isOutdated = false;
  private readonly service = this.getService(DailyLotteryService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    this.showRecords();
    view.lotteryBtn.on('click', this, this.draw);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.on('LOTTERY_RESULT_END', this, this.showPrize);
    view.on('E_CLICK', this, this.takeBox);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DAILY_LOTTERY_RESULT', this.onResult);
    this.onNotify('DAILY_LOTTERY_PERIOD_REFRESH', this.showRecords);
    this.onNotify('DAILY_LOTTERY_TIME_REFRESH', this.renewPrizes);
    this.onNotify('REQUEST_REFUSED', ({ data }) => data.method === 'dailyLottery' && this.setMove(false));
  }

  override onReconnected(): void {
    this.showRecords();
  }

  /** Who leaves while the light runs has his prize at once. */
  override onRemove(): void {
    this.showPrize();
    super.onRemove();
  }

  private showRecords(): void {
    this.view.setData(GameData.profile.activityData.dailyLottery);
    this.view.setCd(GameData.profile.getCd(CounterId.DAILY_LOTTERY));
  }

  private draw(): void {
    const { view } = this;
    if (view.move) return;
    if (GameData.profile.getCd(CounterId.DAILY_LOTTERY).getValue() <= 0) {
      TipsView.showAlert('次數不足');
      return;
    }
    this.setMove(true);
    this.service.dailyLottery();
  }

  private setMove(move: boolean): void {
    this.view.lotteryBtn.disabled = this.view.move = move;
  }

  /** The draw may have been asked for before the ring was opened anew. */
  private onResult({ data: place }: Notice<'DAILY_LOTTERY_RESULT'>): void {
    this.service.takeDailyLotteryPrize();
    this.endPos = place;
    this.setMove(true);
    this.view.setLotteryResult(place - 1);
  }

  private showPrize(): void {
    const { endPos, view } = this;
    if (!endPos) return;
    const { award } = view.awardList[endPos - 1] ?? {};
    this.endPos = 0;
    this.setMove(false);
    if (award) AwardResultView.alert({ awardList: [award], notMerge: true });
    if (this.isOutdated && !this.removed) this.renewPrizes();
  }

  private renewPrizes(): void {
    this.isOutdated = this.view.move;
    this.view.initTimer();
    if (!this.isOutdated) this.view.initAwardList();
  }

  private takeBox({ templateId, state }: DrawStop): void {
    if (state === 'due') this.service.receiveDailyLotteryProgress(templateId);
  }
}
