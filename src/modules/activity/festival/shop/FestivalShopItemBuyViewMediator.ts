import { ActivityId } from '@/conf/activity/ActivityId';
import { FestivalShopService } from '@/model/service/activity/festival/FestivalShopService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalShopItemBuyView } from './FestivalShopItemBuyView';

export class FestivalShopItemBuyViewMediator extends ActivityScreenMediator<FestivalShopItemBuyView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.FESTIVAL_SHOP;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.onBuy(
      this,
      (count) => this.getService(FestivalShopService).festivalShopBuy(view.shopItem, count),
      'FESTIVAL_SHOP_BUY',
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ITEM_PATH', () => this.removeMediator(this));
  }
}
