import { askForPack } from '@/component';
import type { LuckyWheelGift } from '@/model/meta/activity/LuckyWheelGift';
import { AncientData } from '@/model/meta/circle/AncientData';
import { GameData } from '@/model/meta/GameData';
import { AncientService } from '@/model/service/activity/AncientService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ActivityScreenMediator } from '../ActivityScreenMediator';
import type { AncientGiftView } from './AncientGiftView';

export class AncientGiftViewMediator extends ActivityScreenMediator<AncientGiftView> {
  override closeOtherPopup = false;
  override hideRes = true;

  protected get activity() {
    return GameData.activityData.getActivity(AncientData.ACTIVITY);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_LUCKY_BUY', this, this.onBuy);
    view.layout();
    view.draw();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ANCIENT_GIFT_REFRESH', () => this.view.draw());
  }

  override onReconnected(): void {
    this.view.draw();
  }

  private onBuy(gift: LuckyWheelGift): void {
    const shopItem = gift.getShopItemTemplate();
    if (!gift.checkLimitBuy()) return;
    const ways = {
      pay: () => shopItem && this.getService(ProfileService).recharge(shopItem),
      buy: () => this.getService(AncientService).buyGift(gift),
    };
    askForPack(gift.price, ways, true);
  }
}
