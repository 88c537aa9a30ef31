import { GameConfig } from '@/conf/GameConfig';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { WarriorUpPopupMediator } from '../WarriorUpPopupMediator';
import type { WarriorUpPassBuyHighView } from './WarriorUpPassBuyHighView';

/** It stays until the pass has been paid for. */
export class WarriorUpPassBuyHighViewMediator extends WarriorUpPopupMediator<WarriorUpPassBuyHighView> {
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const price = view.upType.getWarriorUpPassTemplate()?.price ?? 0;
    view.buyBtn.on('click', this, () =>
      this.getService(PaymentService).recharge(GameConfig.getShopItemTemplate(price)),
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_UP_PASS_BUY_HIGH', () => this.closeHandler());
  }
}
