import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import type { VipRechargeView } from './VipRechargeView';

export class VipRechargeViewMediator extends AbstractPopupMediator<VipRechargeView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('RECHARGE', this, (good: ShopItem) => this.getService(ProfileService).recharge(good.getTemplate()));
  }
}
