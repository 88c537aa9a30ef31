import { MONEY_SHOP } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { DirectGiftService } from '@/model/service/activity/packs/DirectGiftService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { SDKManager } from '@/platform/SDKManager';
import { AbstractPopupMediator } from '@/view';
import type { DirectBuyGiftView } from './DirectBuyGiftView';

export class DirectBuyGiftViewMediator extends AbstractPopupMediator<DirectBuyGiftView> {
  override onRegister(): void {
    const { view } = this;
    view.on('E_BUY', this, this.buy);
    view.setData(GameData.shopData.getShop(MONEY_SHOP));
    this.askForPacks();
    super.onRegister();
    SDKManager.openRecharge();
  }

  override onReconnected(): void {
    this.askForPacks();
  }

  private askForPacks(): void {
    this.getService(ShopService).getShopInfo(MONEY_SHOP, this.view.subType);
  }

  private buy(good: ShopItem): void {
    const template = good.getTemplate();
    if (template.getPayItemTemplate()) this.getService(PaymentService).recharge(template);
    else this.getService(DirectGiftService).noMoneyDirectBuyGift(template.id);
  }
}
