/*
 * Runs the shop popup, which shows one shop group at a time. Registration hands the shop data to
 * the view and shows the group of whatever context the view then holds. A tab tap and a repeated
 * start both pass through choose, which answers a closed group with an alert and otherwise sets
 * the context on the view and builds the group anew. The group's view gets a mediator of its own,
 * which this one registers, replaces and removes.
 */
import type { ButtonTabData } from '@/component';
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ShopGroup } from '@/model/meta/shop/ShopGroup';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ShopService } from '@/model/service/common/shop/ShopService';
import { AbstractFullPopupMediator } from '@/view';
import type { ShopCmd } from '../commands';
import { ShopGroupView } from './ShopGroupView';
import { ShopGroupViewMediator } from './ShopGroupViewMediator';
import type { ShopView } from './ShopView';
import { FLAG_GUIDED_PURCHASE, GUIDE_LEAVE } from './shopGuides';

export class ShopViewMediator extends AbstractFullPopupMediator<ShopView, ShopCmd> {
  /** The player comes for something that he lacks, and returns to where he lacked it. */
  override readonly isFullPopup = false;
  override closeOtherPopup = false;

  private groupMediator: ShopGroupViewMediator | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.shopData);
    view.on('TAB_SELECTED', this, this.onTabSelected);
    view.helpBtn.on('click', null, () => CommonRuleView.alert(view.ruleId));
    this.endReminder('LOCAL_SHOP_TIP', () => this.getService(ShopService).checkShop());
    this.showGroup();
  }

  override onRemove(): void {
    this.removeGroup();
    // The guide ends here only if the guided good was bought in this visit. The flag goes with it,
    // so a later closing doesn't finish the guide again.
    if (GameData.shopData.hasFlag(FLAG_GUIDED_PURCHASE)) {
      this.getService(ProfileService).finishGuide(GUIDE_LEAVE, false);
      GameData.shopData.removeFlag(FLAG_GUIDED_PURCHASE);
    }
    super.onRemove();
  }

  override onStartAgain(context: ShopGroupContext | undefined): void {
    if (context) this.choose(context);
  }

  /** The taps on a group's own tabs come by here, too. */
  private onTabSelected({ data }: ButtonTabData): void {
    // Without this check the data of a group's own tab would be taken for a group.
    if (data instanceof ShopGroup) this.choose(new ShopGroupContext(data));
  }

  private choose(context: ShopGroupContext): void {
    const { group } = context;
    // A closed group leaves the context and the shown group as they are.
    if (!group.isOpen()) {
      TipsView.showAlert(GameData.featureData.getFeature(group.feature.featureId).getLockDesc());
      return;
    }
    this.view.setContext(context);
    this.showGroup();
  }

  private showGroup(): void {
    const { context, infoView } = this.view;
    // Comes before the context is checked, so that without a context no old group mediator stays
    // registered.
    this.removeGroup();
    if (!context) return;
    this.groupMediator = new ShopGroupViewMediator(infoView.addChild(new ShopGroupView(context)));
    this.registerMediator(this.groupMediator);
  }

  private removeGroup(): void {
    if (this.groupMediator) this.removeMediator(this.groupMediator);
    this.groupMediator = null;
  }
}
