import { askForOne } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { FestivalShopItem } from '@/model/meta/festival/FestivalShopItem';
import { GameData } from '@/model/meta/GameData';
import { FestivalShopService } from '@/model/service/activity/festival/FestivalShopService';
import { FestivalShopItemBuyCmd } from '../../commands';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalShopView } from './FestivalShopView';

export class FestivalShopViewMediator extends ActivityScreenMediator<FestivalShopView> {
  override hideInn = true;
  override hideWhenShowFight = true;
  protected override readonly activityId = ActivityId.FESTIVAL_SHOP;

  override onRegister(): void {
    const { view } = this;
    this.getService(FestivalShopService).getFestivalShopList();
    view.setData(GameData.festivalShopData);
    view.on('E_BUY', this, this.onBuy);
    super.onRegister();
  }

  override onReconnected(): void {
    this.getService(FestivalShopService).getFestivalShopList();
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  /** Of a single piece no count is asked for. */
  private onBuy(shopItem: FestivalShopItem): void {
    const { limitBuy, consumeItem } = shopItem;
    if (limitBuy === 1) askForOne(consumeItem, () => this.getService(FestivalShopService).festivalShopBuy(shopItem, 1));
    else FestivalShopItemBuyCmd.start({ shopItem, buyNum: 1 });
  }
}
