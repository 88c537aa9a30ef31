import { askForPack } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { VipService } from '@/model/service/common/shop/VipService';
import { AbstractPopupMediator } from '@/view';
import type { VipLevelGiftView } from './VipLevelGiftView';
import { isBought, isForMoney, levelToBuy, priceOf } from './vipLevels';

export class VipLevelGiftViewMediator extends AbstractPopupMediator<VipLevelGiftView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_BUY_GIFT', this, this.buy);
    this.endReminder('LOCAL_VIP_LEVEL_GIFT_DAY_TIP', () => this.getService(VipService).checkVipTip());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('VIP_LEVEL_GIFT_FRESH', this.redraw);
  }

  override onReconnected(): void {
    this.redraw();
  }

  private redraw(): void {
    this.view.onUpdate(this.view.isDiamond);
  }

  private buy(id: number): void {
    const gift = GameConfig.getVipGiftTemplate(id)!;
    const price = priceOf(gift);
    if (GameData.profile.vip < levelToBuy(gift) || isBought(gift) || (isForMoney(gift) && !price)) return;
    const pay = () => this.getService(PaymentService).recharge(gift.getShopItemTemplate());
    askForPack(price, { pay, buy: () => this.getService(VipService).buyVipGift(id) }, true);
  }
}
