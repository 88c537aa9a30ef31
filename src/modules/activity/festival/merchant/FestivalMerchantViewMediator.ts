import type { MerchantGift } from '@/model/meta/festival/Merchant';
import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { GameUtil } from '@/utils/GameUtil';
import { AbstractPopupMediator } from '@/view';
import { tellWhatOpensFloor } from '../../floorWares';
import type { FestivalMerchantView } from './FestivalMerchantView';

export class FestivalMerchantViewMediator extends AbstractPopupMediator<FestivalMerchantView> {
  private readonly festival = this.getService(FestivalService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_MERCHANT_EXCHANGE', this, this.onExchange);
    view.on('E_MERCHANT_LOCKED', this, ({ getFloor }: MerchantGift) => tellWhatOpensFloor(getFloor?.lessConsume));
    GameData.profile.festivalData.onUpdate(this, this.showNewFloor);
    // He may have left while it was opening.
    this.showNewFloor();
    this.onStartAgain();
  }

  override onStartAgain(): void {
    if (!GameData.profile.festivalData.merchantList.length) this.festival.getMerchantData();
  }

  private showNewFloor(): void {
    if (!GameData.profile.festivalData.newFloorUnlock) return;
    this.festival.showMerchantFloors();
    this.view.showNewFloor();
  }

  /** One piece a tap. */
  private onExchange({ consume, templateId }: MerchantGift): void {
    if (!consume || GameUtil.checkItemConsume(consume, true, true)) this.festival.merchantExchange(templateId, 1);
  }
}
