import type { ButtonTabData } from '@/component';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Shop } from '@/model/meta/shop/Shop';
import { ShopContext } from '@/model/meta/shop/ShopContext';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { SDKManager } from '@/platform/SDKManager';
import { AbstractPopupMediator } from '@/view';
import { ItemPathCmd, ShopItemBuyCmd } from '../commands';
import type { ShopGroupView } from './ShopGroupView';

const MAZE_SHOPS = 14;
const MAZE_TIP = 'LOCAL_MAZE_SHOP_TIP';

export class ShopGroupViewMediator extends AbstractPopupMediator<ShopGroupView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(ShopService);
    view.on('TAB_SELECTED', this, this.onTabSelected);
    view.on('E_BUY', this, this.onBuy);
    view.addBtn.clickHandler = () => this.seekCurrency();
    if (view.shopGroup.templateId === MAZE_SHOPS && GameData.checkLocalTipTime(MAZE_TIP)) {
      GameData.setLocalTipTime(MAZE_TIP);
      view.shopGroup.selfTipNum = 0;
      service.checkShop();
    }
    if (view.shop) service.enterShop(view.shop.type);
    SDKManager.trackSdkMall();
  }

  override onRemove(): void {
    this.view.shop?.leave();
    super.onRemove();
  }

  private onTabSelected({ data: shop }: ButtonTabData<Shop>): void {
    if (!shop.isOpen()) {
      TipsView.showAlert(GameData.featureData.getFeature(shop.getShopTypeTemplate().featureId).getLockDesc());
      return;
    }
    this.view.shop?.leave();
    this.view.setShop(shop);
    const service = this.getService(ShopService);
    service.getShopInfo(shop.type);
    service.enterShop(shop.type);
  }

  private seekCurrency(): void {
    const path = this.view.shop?.getShopTypeTemplate().path.trim();
    if (path) this.getService(QuestsPathService).goTo(path);
    else ItemPathCmd.start(this.view.resId);
  }

  private onBuy(shopItem: ShopItem): void {
    const { consumeItem } = shopItem.getTemplate();
    if (consumeItem && !GameUtil.checkItemConsume(consumeItem, true, true)) return;
    ShopItemBuyCmd.start(new ShopContext(shopItem));
  }
}
