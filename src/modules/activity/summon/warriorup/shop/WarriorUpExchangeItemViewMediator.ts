import type { WarriorUpExchangeItemCmd } from '../../../commands';
import { WarriorUpPopupMediator } from '../WarriorUpPopupMediator';
import type { WarriorUpExchangeItemView } from './WarriorUpExchangeItemView';

export class WarriorUpExchangeItemViewMediator extends WarriorUpPopupMediator<
  WarriorUpExchangeItemView,
  WarriorUpExchangeItemCmd
> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.onBuy(this, (count) => this.event.exchange(view.exchange, count), 'WARRIOR_UP_EXCHANGE_SUCC');
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ITEM_PATH', () => this.removeMediator(this));
  }
}
