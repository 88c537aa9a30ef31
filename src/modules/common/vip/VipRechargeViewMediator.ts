import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { AbstractPopupMediator } from '@/view';
import type { VipRechargeView } from './VipRechargeView';

export class VipRechargeViewMediator extends AbstractPopupMediator<VipRechargeView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('RECHARGE', this, (good: ShopItem) => this.getService(PaymentService).recharge(good.getTemplate()));
  }
}
