import { askForPack } from '@/component';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import type { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { GameData } from '@/model/meta/GameData';
import { GoldenHouseService } from '@/model/service/activity/draw/GoldenHouseService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import { priceOf } from '../shared/FestivalGiftCard';
import type { GoldenHouseGiftView } from './GoldenHouseGiftView';

export class GoldenHouseGiftViewMediator extends ActivityScreenMediator<GoldenHouseGiftView> {
  override closeOtherPopup = false;
  override hideRes = true;

  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.GOLDEN_HOUSE);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_BUY_CLICK', this, this.onBuyClick);
    view.setData(GameData.goldenHouseData);
    this.onStartAgain();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACHIEVE_QUESTS_VIEW_OPEN', this.closeHandler);
  }

  /** The packs may have got lost on their way. */
  override onStartAgain(): void {
    if (!GameData.goldenHouseData.giftList.length) this.getService(GoldenHouseService).getGoldenHouseData();
  }

  private onBuyClick(gift: FestivalGift): void {
    const shopItem = gift.getTemplate();
    const ways = {
      pay: () => shopItem && this.getService(PaymentService).recharge(shopItem),
      buy: () => this.getService(GoldenHouseService).buyGift(gift),
    };
    if (gift.checkLimitBuy()) askForPack(priceOf(gift), ways, true);
  }
}
