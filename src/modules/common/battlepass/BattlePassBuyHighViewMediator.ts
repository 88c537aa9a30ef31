import { GameConfig } from '@/conf/GameConfig';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { AbstractPopupMediator } from '@/view';
import type { BattlePassBuyHighView } from './BattlePassBuyHighView';

export class BattlePassBuyHighViewMediator extends AbstractPopupMediator<BattlePassBuyHighView> {
  override onRegister(): void {
    super.onRegister();
    this.view.buyBtn.on('click', this, this.onBuy);
  }

  override listNotify(): void {
    super.listNotify();
    const { highBought, changed, over } = this.view.pass.notices;
    // An earlier order was paid, or a new season has begun: what it promises holds no longer.
    this.onNotify(highBought, () => this.closeHandler());
    this.onNotify(changed, () => this.closeHandler());
    if (over) this.onNotify(over, () => this.closeHandler());
  }

  private onBuy(): void {
    this.getService(PaymentService).recharge(GameConfig.getShopItemTemplate(this.view.pass.getHighPass()));
    this.closeHandler();
  }
}
