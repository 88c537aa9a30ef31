import { FeatureId } from '@/conf/feature/FeatureId';
import { PROPS } from '@/conf/goods';
import { InnFeature } from '@/conf/inn/InnConstants';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ExploreService } from '@/model/service/common/gear/ExploreService';
import { ItemUseService } from '@/model/service/common/item/ItemUseService';
import { AbstractPopupMediator, holdButton } from '@/view';
import type { EquipExploreResultBuyView } from './EquipExploreResultBuyView';
import { buyPrice, buysLeft, PILL } from './staminaWays';

export class EquipExploreResultBuyViewMediator extends AbstractPopupMediator<EquipExploreResultBuyView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.pill.button.on('click', this, this.usePill);
    view.purchase.button.on('click', this, this.buy);
    view.feast.button.on('click', this, () => this.goTo(InnFeature.FEAST));
    view.deals.button.on('click', this, () => this.goTo(FeatureId.DAILY_DEALS));
  }

  private usePill(): void {
    const pill = GameData.itemData.getItemPack(PROPS).getItemByTemplateId(PILL);
    if (!GameUtil.checkItem(PILL, 1, true, true) || !pill) return;
    holdButton(this.view.pill.button, 'useItem', 'ITEM_USE_SUCC');
    this.getService(ItemUseService).useItem(pill, 1);
  }

  private buy(): void {
    if (!buysLeft()) TipsView.showAlert('今日購買次數已用完');
    else if (GameUtil.checkItemConsume(buyPrice(), true, true)) {
      this.view.quote.accept(() => this.getService(ExploreService).buyCdCount());
    }
  }

  private goTo(featureId: number): void {
    this.closeHandler();
    this.getService(FeatureService).openFeature(featureId);
  }
}
