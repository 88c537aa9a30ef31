import { FeatureId } from '@/conf/feature/FeatureId';
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopupMediator } from '@/view';
import type { NewHandGiftView } from './NewHandGiftView';

const [MONEY_SHOP, RULE] = [1, 6301];

export class NewHandGiftViewMediator extends AbstractPopupMediator<NewHandGiftView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_NEW_HAND_GIFT_BUY', this, this.buy);
    view.on('E_RECEIVE', this, this.receiveDaily);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.setData(GameData.shopData.getShop(MONEY_SHOP));
    DateUtil.onDaily(this, this.onDaily);
    this.onDaily();
    this.getService(GiftService).checkNewHandGiftTip();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('NEW_HAND_DAILY_AWARD_REFRESH', () => this.view.drawDailyAward());
  }

  override onReconnected(): void {
    this.view.drawDailyAward();
  }

  private onDaily(): void {
    GameData.featureData.openFeatureList(FeatureId.NEWCOMER_GIFTS);
    this.view.drawDailyAward();
  }

  private buy(good: ShopItem): void {
    if (good.checkLimitBuy()) this.getService(PaymentService).recharge(good.getTemplate());
    else TipsView.showAlert('購買次數不足');
  }

  private receiveDaily(): void {
    if (DateUtil.isToday(GameData.profile.simpleData.newHandDailyAwardTime)) return;
    this.getService(GiftService).receiveNewHandDailyAward();
  }
}
