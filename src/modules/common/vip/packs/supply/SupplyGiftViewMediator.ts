import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { AbstractPopupMediator } from '@/view';
import type { SupplyGiftView } from './SupplyGiftView';

const [SUPPLIES, RULE] = [9201, 6401];

export class SupplyGiftViewMediator extends AbstractPopupMediator<SupplyGiftView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.buyBtn.on('click', this, this.buy);
    view.on('E_RECEIVE_SUPPLY_GIFT', this, () => this.getService(GiftService).receiveSupplyGift());
    view.setShopItem(GameData.shopData.getShopItem(SUPPLIES));
    view.setData(GameData.giftData);
  }

  private buy(): void {
    const { shopItem } = this.view;
    if (!shopItem?.checkLimitBuy()) TipsView.showAlert('購買次數不足');
    else this.getService(PaymentService).recharge(shopItem.getTemplate());
  }
}
