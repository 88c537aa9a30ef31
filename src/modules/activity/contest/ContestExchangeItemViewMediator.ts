import { contestTypeOf } from '@/model/meta/career/contests';
import { ContestService } from '@/model/service/activity/contest/ContestService';
import { AbstractPopupMediator } from '@/view';
import type { ContestExchangeItemView } from './ContestExchangeItemView';

export class ContestExchangeItemViewMediator extends AbstractPopupMediator<ContestExchangeItemView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.onBuy(
      this,
      (count) => this.getService(ContestService).contestExchange(view.exchange.templateId, count),
      'CONTEST_EXCHANGE_SUCC',
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => contestTypeOf(data) && this.removeMediator(this));
  }
}
