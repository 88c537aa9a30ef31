import { askForPack } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import { MONEY_SHOP } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { CircleGiftService } from '@/model/service/activity/circle/CircleGiftService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { CircleGiftView } from './CircleGiftView';

export class CircleGiftViewMediator extends ActivityScreenMediator<CircleGiftView> {
  protected override readonly activityId = ActivityId.CIRCLE_GIFT;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_CIRCLE_GIFT_BUY', this, this.onBuy);
    view.setData(GameData.shopData.getShop(MONEY_SHOP));
  }

  private onBuy(gift: ShopItem): void {
    const template = gift.getTemplate();
    if (!gift.checkLimitBuy()) return;
    const ways = {
      pay: () => this.getService(PaymentService).recharge(template),
      buy: () => this.getService(CircleGiftService).buyCircleGift(template),
    };
    askForPack(template.getPayItemTemplate() ?? template.consumeItem, ways, true);
  }
}
