import { askForPack } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { LimitLotteryGift } from '@/model/meta/summon/LimitLotteryGift';
import { LIMIT_POOL } from '@/model/meta/summon/WarriorLottery';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { LimitGiftService } from '@/model/service/common/summon/LimitGiftService';
import { poolOf } from '@/model/service/common/summon/WarriorLotteryService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { type LimitLotteryGiftView, priceOf } from './LimitLotteryGiftView';

export class LimitLotteryGiftViewMediator extends ActivityScreenMediator<LimitLotteryGiftView> {
  override closeOtherPopup = false;
  override hideRes = true;
  protected override readonly activityId = ActivityId.LIMIT_LOTTERY;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_LIMIT_BUY', this, this.onBuy);
    view.setData(poolOf(LIMIT_POOL));
  }

  private onBuy(gift: LimitLotteryGift): void {
    const shopItem = gift.getShopItemTemplate();
    const ways = {
      pay: () => shopItem && this.getService(PaymentService).recharge(shopItem),
      buy: () => this.getService(LimitGiftService).buyGift(gift),
    };
    if (gift.checkLimitBuy()) askForPack(priceOf(gift), ways, true);
  }
}
