import { MONEY_SHOP } from '@/conf/goods';
import { askUnless, silencedToday } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { OpenWeaponService } from '@/model/service/activity/open/OpenWeaponService';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import type { OpenWeaponGiftView } from './OpenWeaponGiftView';
import { OpenWeaponScreenMediator } from './OpenWeaponScreenMediator';

const SILENCE = silencedToday('ALERT_TIP_OPEN_WEAPON_GIFT');

export class OpenWeaponGiftViewMediator extends OpenWeaponScreenMediator<OpenWeaponGiftView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_BUY', this, this.onBuy);
    view.setData(GameData.shopData.getShop(MONEY_SHOP));
  }

  private onBuy(gift: ShopItem): void {
    const template = gift.getTemplate();
    const { consumeItem } = template;
    const buy = () => this.getService(OpenWeaponService).buyOpenWeaponGift(template);
    if (template.getPayItemTemplate()) this.getService(PaymentService).recharge(template);
    else if (!consumeItem || SILENCE.isKept()) buy();
    else if (GameUtil.checkItemConsume(consumeItem, true, true)) {
      askUnless(SILENCE, payQuestion({ price: () => consumeItem, pay: buy }));
    }
  }
}
