/*
 * Hands the current pack to the window, clears the entry's bubble and starts the payment on the
 * button. The window also goes when AFTER_RECHARGE_GIFT_CLOSE is notified.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { AbstractPopupMediator } from '@/view';
import type { AfterRechargeView } from './AfterRechargeView';

export class AfterRechargeViewMediator extends AbstractPopupMediator<AfterRechargeView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.giftData.afterRechargeGift);
    view.buyBtn.on('click', this, this.buy);
    GameData.featureData.getFeature(FeatureId.AFTER_RECHARGE).clearBubble();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AFTER_RECHARGE_GIFT_CLOSE', () => this.removeMediator(this));
  }

  private buy(): void {
    // Read at the tap, as the pack may have run out while the window stood open. Without a gift
    // the tap does nothing.
    const gift = GameData.giftData.afterRechargeGift;
    if (gift?.isExpired()) TipsView.showAlert('禮包已過期');
    else if (gift) this.getService(PaymentService).recharge(gift.getShopItemTemplate());
  }
}
