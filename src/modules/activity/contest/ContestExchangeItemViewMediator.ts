import { ContestService } from '@/model/service/activity/contest/ContestService';
import type { ContestExchangeItemView } from './ContestExchangeItemView';
import { ContestPopupMediator } from './ContestPopupMediator';

export class ContestExchangeItemViewMediator extends ContestPopupMediator<ContestExchangeItemView> {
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
}
