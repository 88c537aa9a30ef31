import { GameConfig } from '@/conf/GameConfig';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import type { OpenPassBuyHighView } from './OpenPassBuyHighView';

const HIGH_PASS = 5201;

export class OpenPassBuyHighViewMediator extends AbstractPopupMediator<OpenPassBuyHighView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.buyBtn.on('click', this, this.onBuy);
  }

  override listNotify(): void {
    super.listNotify();
    // An earlier order was paid, or another run has begun: what it promises holds no longer.
    this.onNotify('OPEN_WEAPON_PASS_BUY_HIGH', () => this.closeHandler());
    this.onNotify('OPEN_WEAPON_PASS_REFRESH', () => this.closeHandler());
  }

  private onBuy(): void {
    this.getService(ProfileService).recharge(GameConfig.getShopItemTemplate(HIGH_PASS));
    this.closeHandler();
  }
}
