import type { ButtonTabData } from '@/component';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Shop } from '@/model/meta/shop/Shop';
import { ShopContext } from '@/model/meta/shop/ShopContext';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { ItemPathCmd, ShopItemBuyCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import type { CareerShopCmd } from '../../commands';
import type { CareerShopView } from './CareerShopView';

export class CareerShopViewMediator extends AbstractPopupMediator<CareerShopView, CareerShopCmd> {
  override closeWhenPopup = false;
  override hideWhenShowVip = true;
  override hideWhenShowFight = true;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('TAB_SELECTED', this, this.onTabSelected);
    view.on('E_BUY', this, this.onBuy);
    view.addBtn.clickHandler = () => this.onAdd();
    this.onReconnected();
  }

  override listNotify(): void {
    super.listNotify();
    for (const frame of ['FISHER_VIEW_OPEN', 'APPAREL_VIEW_OPEN'] as const)
      this.onNotify(frame, () => this.closeHandler());
  }

  override onReconnected(): void {
    this.getService(ShopService).getShopInfo(this.view.shop.type);
  }

  private onTabSelected({ data: shop }: ButtonTabData<Shop>): void {
    const { featureId } = shop.getShopTypeTemplate();
    const feature = featureId > 0 ? GameData.featureData.getFeature(featureId) : null;
    if (feature && !feature.open) {
      TipsView.showAlert(feature.getLockDesc());
      return;
    }
    this.view.setShop(shop);
    this.onReconnected();
  }

  private onAdd(): void {
    const path = this.view.shop.getShopTypeTemplate().path.trim();
    if (path) {
      this.getService(QuestsPathService).goTo(path);
      this.closeHandler();
    } else ItemPathCmd.start(this.view.resId);
  }

  private onBuy(good: ShopItem): void {
    const { consumeItem } = good.getTemplate();
    if (consumeItem && !GameUtil.checkItemConsume(consumeItem, true, true)) return;
    ShopItemBuyCmd.start(new ShopContext(good));
  }
}
