import { askForPack } from '@/component';
import { MONEY_SHOP } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { OpenWeaponService } from '@/model/service/activity/OpenWeaponService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import type { OpenWeaponGiftView } from './OpenWeaponGiftView';
import { OpenWeaponScreenMediator } from './OpenWeaponScreenMediator';

export class OpenWeaponGiftViewMediator extends OpenWeaponScreenMediator<OpenWeaponGiftView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_BUY', this, this.onBuy);
    view.setData(GameData.shopData.getShop(MONEY_SHOP));
  }

  private onBuy(gift: ShopItem): void {
    const template = gift.getTemplate();
    const ways = {
      pay: () => this.getService(PaymentService).recharge(template),
      buy: () => this.getService(OpenWeaponService).buyOpenWeaponGift(template),
    };
    askForPack(template.getPayItemTemplate() ?? template.consumeItem, ways, true);
  }
}
