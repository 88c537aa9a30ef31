import { askForPack } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import type { VipLevelGiftView } from './VipLevelGiftView';
import { isBought, isForMoney, levelToBuy, priceOf } from './vipLevels';

export class VipLevelGiftViewMediator extends AbstractPopupMediator<VipLevelGiftView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_BUY_GIFT', this, this.buy);
    GameData.setLocalTipTime('LOCAL_VIP_LEVEL_GIFT_DAY_TIP');
    this.getService(ProfileService).checkVipTip();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('VIP_LEVEL_GIFT_FRESH', this.redraw);
  }

  override onReconnected(): void {
    this.redraw();
  }

  private redraw(): void {
    this.view.onUpdate(this.view.isDiamond);
  }

  private buy(id: number): void {
    const gift = GameConfig.getVipGiftTemplate(id)!;
    const service = this.getService(ProfileService);
    const price = priceOf(gift);
    if (GameData.profile.vip < levelToBuy(gift) || isBought(gift) || (isForMoney(gift) && !price)) return;
    const pay = () => service.recharge(gift.getShopItemTemplate());
    askForPack(price, { pay, buy: () => service.buyVipGift(id) }, true);
  }
}
