import { askForPack } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { GameData } from '@/model/meta/GameData';
import { FestivalPackService } from '@/model/service/activity/festival/FestivalPackService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { priceOf } from '../../shared/FestivalGiftCard';
import type { FestivalGoldenEggGiftView } from './FestivalGoldenEggGiftView';

export class FestivalGoldenEggGiftViewMediator extends ActivityScreenMediator<FestivalGoldenEggGiftView> {
  override closeOtherPopup = false;
  override hideRes = true;
  protected override readonly activityId = ActivityId.FESTIVAL_EGG;

  override onRegister(): void {
    super.onRegister();
    const shop = this.getService(FestivalPackService);
    this.view.on('E_BUY_CLICK', this, (gift: FestivalGift) =>
      askForPack(
        priceOf(gift),
        {
          pay: () => this.getService(PaymentService).recharge(gift.getTemplate()),
          buy: () => shop.buyPack(GameData.festivalData.eggGifts, gift),
        },
        false,
        '是否花費{0}購買該商品？',
      ),
    );
    this.askForPacks();
  }

  /** The packs may have got lost on their way. */
  override onStartAgain(): void {
    this.askForPacks();
  }

  private askForPacks(): void {
    const { eggGifts } = GameData.festivalData;
    if (!eggGifts.list.length) this.getService(FestivalPackService).getPacks(eggGifts);
  }
}
