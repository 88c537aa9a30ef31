import { GameConfig } from '@/conf/GameConfig';
import { CommonRuleView } from '@/core/ui';
import type { DailyDealGift } from '@/model/meta/activity/DailyDealGift';
import { GameData } from '@/model/meta/GameData';
import { DailyDealService } from '@/model/service/activity/packs/DailyDealService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopupMediator } from '@/view';
import { ALL_DEALS, type DailyDealGiftView } from './DailyDealGiftView';

const RULE = 6101;

export class DailyDealGiftViewMediator extends AbstractPopupMediator<DailyDealGiftView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.allBtn.on('click', this, this.buyAll);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.on('E_DAILY_DEAL_BUY', this, this.buy);
    DateUtil.onDaily(this, this.onDaily);
    this.onDaily();
  }

  override onReconnected(): void {
    this.onDaily();
  }

  private onDaily(): void {
    this.view.setData(GameData.profile.activityData);
  }

  private buyAll(): void {
    if (!GameData.profile.activityData.canBuyAllDailyDealGift()) return;
    this.getService(PaymentService).recharge(GameConfig.getShopItemTemplate(ALL_DEALS));
  }

  private buy(deal: DailyDealGift): void {
    if (!deal.isLeft()) return;
    if (deal.isFree()) this.getService(DailyDealService).receiveFreeDailyDealGift(deal.templateId);
    else this.getService(PaymentService).recharge(deal.getShopItem()!.getTemplate());
  }
}
