import { GameConfig } from '@/conf/GameConfig';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { WarriorUpPopupMediator } from '../WarriorUpPopupMediator';
import type { WarriorUpPassBuyHighView } from './WarriorUpPassBuyHighView';

/** It stays until the pass has been paid for. */
export class WarriorUpPassBuyHighViewMediator extends WarriorUpPopupMediator<WarriorUpPassBuyHighView> {
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const price = view.upType.getWarriorUpPassTemplate()?.price ?? 0;
    view.buyBtn.on('click', this, () =>
      this.getService(ProfileService).recharge(GameConfig.getShopItemTemplate(price)),
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_UP_PASS_BUY_HIGH', () => this.closeHandler());
  }
}
