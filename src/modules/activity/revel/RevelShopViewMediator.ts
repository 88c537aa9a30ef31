import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { ShopContext } from '@/model/meta/shop/ShopContext';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { DirectGiftService } from '@/model/service/activity/packs/DirectGiftService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { ShopItemBuyCmd } from '@/modules/common/commands';
import { RevelPageMediator } from './RevelPageMediator';
import type { RevelShopView } from './RevelShopView';

export class RevelShopViewMediator extends RevelPageMediator<RevelShopView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_REVEL_ON_BUY', this, this.onBuy);
    this.view.setData(GameData.shopData.getShop(this.view.template?.shopId ?? 0));
  }

  private onBuy(good: ShopItem): void {
    const template = good.getTemplate();
    if (template.getPayItemTemplate()) this.getService(PaymentService).recharge(template);
    else if (!template.consumeItem) this.getService(DirectGiftService).noMoneyDirectBuyGift(template.id);
    else if (GameUtil.checkItemConsume(template.consumeItem, true, true)) ShopItemBuyCmd.start(new ShopContext(good));
  }
}
