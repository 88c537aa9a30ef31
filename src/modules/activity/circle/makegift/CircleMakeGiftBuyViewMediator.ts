import { ActivityId } from '@/conf/activity/ActivityId';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { CircleMakeGiftBuyView } from './CircleMakeGiftBuyView';

export class CircleMakeGiftBuyViewMediator extends ActivityScreenMediator<CircleMakeGiftBuyView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.CIRCLE_MAKE_GIFT;

  override onRegister(): void {
    super.onRegister();
    this.view.buyBtn.on('click', this, this.onBuy);
  }

  private onBuy(): void {
    const template = this.view.makeGift.getTemplate();
    if (!template) return;
    this.getService(PaymentService).recharge(template);
    this.removeMediator(this);
  }
}
