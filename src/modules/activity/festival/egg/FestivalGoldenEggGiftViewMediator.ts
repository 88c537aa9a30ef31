import { askForPack } from '@/component';
import type { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ActivityScreenMediator } from '../../ActivityScreenMediator';
import { priceOf } from '../../FestivalGiftCard';
import type { FestivalGoldenEggGiftView } from './FestivalGoldenEggGiftView';

export class FestivalGoldenEggGiftViewMediator extends ActivityScreenMediator<FestivalGoldenEggGiftView> {
  override closeOtherPopup = false;
  override hideRes = true;
  protected override readonly activityId = GoldenEggStage.ACTIVITY;

  override onRegister(): void {
    super.onRegister();
    const festival = this.getService(FestivalService);
    this.view.on('E_BUY_CLICK', this, (gift: FestivalGift) =>
      askForPack(
        priceOf(gift),
        {
          pay: () => this.getService(ProfileService).recharge(gift.getTemplate()),
          buy: () => festival.buyGoldenEggGift(gift),
        },
        false,
        '是否花費{0}購買該商品',
      ),
    );
    festival.checkGoldenEggTip();
    this.askForPacks();
  }

  /** The packs may have got lost on their way. */
  override onStartAgain(): void {
    this.askForPacks();
  }

  private askForPacks(): void {
    if (!GameData.profile.festivalData.goldenEggGiftList.length) this.getService(FestivalService).getGoldenEggGift();
  }
}
