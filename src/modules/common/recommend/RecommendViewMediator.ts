import { GameData } from '@/model/meta/GameData';
import type { Recommend } from '@/model/meta/shop/Recommend';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { AbstractPopupMediator } from '@/view';
import type { RecommendView } from './RecommendView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The recommendations have opened or closed: their popup flag tells which. */
    FIRST_RECHARGE_VISIBLE: undefined;
    /** They lead the player to a feature. */
    RECOMMEND_VIEW_CLOSE: undefined;
  }
}

export class RecommendViewMediator extends AbstractPopupMediator<RecommendView> {
  override closeWhenPopup = false;

  /** The offer whose purchase was last begun here. */
  private buying: Recommend | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_PATH', this, this.goTo);
    view.on('E_BUY', this, this.buy);
    GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_RECOMMEND);
    this.notify('FIRST_RECHARGE_VISIBLE');
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PROFILE_FIRST_RECHARGE', () => this.buying && this.goTo(this.buying.template.featureId));
  }

  override onRemove(): void {
    GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_RECOMMEND);
    this.notify('FIRST_RECHARGE_VISIBLE');
    super.onRemove();
  }

  /** A payment may have been credited while the line was down. */
  override onReconnected(): void {
    this.view.recommendList.refresh();
  }

  private buy(recommend: Recommend): void {
    this.buying = recommend;
    this.getService(PaymentService).recharge(recommend.getShopItemTemplate());
  }

  private goTo(featureId: number): void {
    this.getService(FeatureService).openFeature(featureId);
    this.notify('RECOMMEND_VIEW_CLOSE');
    this.removeMediator(this);
  }
}
