import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import type { BattlePassBuyHighView } from './BattlePassBuyHighView';

export class BattlePassBuyHighViewMediator extends AbstractPopupMediator<BattlePassBuyHighView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.buyBtn.on('click', this, this.onBuy);
  }

  override listNotify(): void {
    super.listNotify();
    // An earlier order was paid, or a new season has begun: what it promises holds no longer.
    this.onNotify('BATTLE_PASS_BUY_HIGH', () => this.closeHandler());
    this.onNotify('BATTLE_PASS_REFRESH', () => this.closeHandler());
  }

  private onBuy(): void {
    const price = GameData.battlePassData.getCurrBattlePassTemplate()?.price ?? 0;
    this.getService(ProfileService).recharge(GameConfig.getShopItemTemplate(price));
    this.closeHandler();
  }
}
