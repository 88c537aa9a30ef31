/*
 * Links the shop popup to its services: it asks for goods, buys them, switches shops and sends the
 * player towards the currency the shop takes. The view raises events and holds the shown shop;
 * askForGoods reads the type from there, so a switch must reach the view before the request goes
 * out. Goods are asked for on opening, on a switch, after a reconnect and when the refresh
 * countdown ends.
 */
import type { ButtonTabData } from '@/component';
import { GuideView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Shop } from '@/model/meta/shop/Shop';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { InnVisitorService } from '@/model/service/common/inn/InnVisitorService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { AbstractPopupMediator } from '@/view';
import { type InnShopGroupCmd, ItemPathCmd } from '../../commands';
import { guidedGood, type InnShopGroupView } from './InnShopGroupView';

/** Tells when the merchant comes. */
const FIRST_VISIT_DIALOGUE = 3010130;

export class InnShopGroupViewMediator extends AbstractPopupMediator<InnShopGroupView, InnShopGroupCmd> {
  override hideInn = true;
  override closeWhenPopup = false;
  override hideWhenShowVip = true;
  override hideWhenShowFight = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, this.onTabSelected);
    view.on('E_BUY', this, this.onBuy);
    view.on('E_REFRESH', this, this.askForGoods);
    view.addBtn.clickHandler = () => this.onAdd();
    this.askForGoods();
  }

  override onStartAgain(type: number): void {
    // An unknown type leaves the shown shop as it is.
    const shop = this.view.group.shopMap[type];
    if (shop) this.showShop(shop);
  }

  override onReconnected(): void {
    this.askForGoods();
  }

  /** Only when the player himself leaves: whatever else closes the shop has something of its own to show. */
  override closeHandler(): void {
    super.closeHandler();
    if (this.getService(InnVisitorService).isMerchantKnown)
      this.getService(ProfileService).showGuideDialogue(FIRST_VISIT_DIALOGUE);
  }

  override onRemove(): void {
    // Ends the guide when the popup goes, whether the good was bought or not.
    GuideView.finishPathGuide();
    super.onRemove();
  }

  private askForGoods(): void {
    this.getService(ShopService).getShopInfo(this.view.shop.type);
  }

  private showShop(shop: Shop): void {
    this.view.setShop(shop);
    this.askForGoods();
  }

  private onTabSelected({ data: shop }: ButtonTabData): void {
    if (!(shop instanceof Shop)) return;
    const { featureId } = shop.getShopTypeTemplate();
    // A featureId of 0 means no lock, and the shop opens at once.
    const feature = featureId > 0 ? GameData.featureData.getFeature(featureId) : null;
    if (feature && !feature.open) TipsView.showAlert(feature.getLockDesc());
    else this.showShop(shop);
  }

  private onAdd(): void {
    // A path of blanks counts as none, and ItemPathCmd gets the currency instead.
    const path = this.view.shop.getShopTypeTemplate().path.trim();
    if (!path) {
      ItemPathCmd.start(this.view.resId);
      return;
    }
    this.getService(QuestsPathService).goTo(path);
    this.removeMediator(this);
  }

  private onBuy(good: ShopItem): void {
    const { consumeItem } = good.getTemplate();
    // A good without consumeItem skips the check; a failed check ends the purchase here.
    if (consumeItem && !GameUtil.checkItemConsume(consumeItem, true, true)) return;
    // guidedGood gives 0 without a guide, so it takes the wanted good to end one.
    if (guidedGood() === good.templateId) GuideView.finishPathGuide();
    this.getService(ShopService).buy(good, 1);
  }
}
