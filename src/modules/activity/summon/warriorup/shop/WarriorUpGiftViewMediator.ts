import { askForPack } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import type { WarriorUpGiftTemplate } from '@/conf/summon/summon';
import { WarriorUpService } from '@/model/service/activity/summon/WarriorUpService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { AbstractPopupMediator } from '@/view';
import { priceOf, type WarriorUpGiftView } from './WarriorUpGiftView';

export class WarriorUpGiftViewMediator extends AbstractPopupMediator<WarriorUpGiftView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_BUY', this, this.onBuy);
  }

  private onBuy(gift: WarriorUpGiftTemplate): void {
    const pay = () => this.getService(PaymentService).recharge(GameConfig.getShopItemTemplate(gift.shopId));
    askForPack(priceOf(gift), { pay, buy: () => this.getService(WarriorUpService).buyGift(gift) }, true);
  }
}
