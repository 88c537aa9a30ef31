import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GUIDED_GOOD } from '@/model/meta/shop/ShopData';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { AbstractPopupMediator } from '@/view';
import type { ShopItemBuyView } from './ShopItemBuyView';
import { FLAG_GUIDED_PURCHASE } from './shopGuides';

export class ShopItemBuyViewMediator extends AbstractPopupMediator<ShopItemBuyView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.onBuy(this, (count) => this.buy(count), 'SHOP_BUY');
  }

  override listNotify(): void {
    super.listNotify();
    // He has gone to fetch what he lacks, and the range of counts won't hold when he is back.
    this.onNotify('ITEM_PATH', () => this.removeMediator(this));
  }

  private buy(count: number): void {
    const { shopItem } = this.view;
    this.getService(ShopService).buy(shopItem, count);
    if (shopItem.templateId === GUIDED_GOOD && GameData.shopData.addFlag(FLAG_GUIDED_PURCHASE)) GuideView.check();
  }
}
