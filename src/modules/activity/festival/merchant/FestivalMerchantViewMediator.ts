import type { MerchantGift } from '@/model/meta/festival/Merchant';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { FestivalMerchantService } from '@/model/service/activity/festival/FestivalMerchantService';
import { AbstractPopupMediator } from '@/view';
import { tellWhatOpensFloor } from '../../shared/floorWares';
import type { FestivalMerchantView } from './FestivalMerchantView';

export class FestivalMerchantViewMediator extends AbstractPopupMediator<FestivalMerchantView> {
  private readonly festival = this.getService(FestivalMerchantService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_MERCHANT_EXCHANGE', this, this.onExchange);
    view.on('E_MERCHANT_LOCKED', this, ({ getFloor }: MerchantGift) => tellWhatOpensFloor(getFloor?.lessConsume));
    GameData.festivalData.merchant.onUpdate(this, this.showNewFloor);
    // He may have left while it was opening.
    this.showNewFloor();
    this.onStartAgain();
  }

  override onStartAgain(): void {
    if (!GameData.festivalData.merchant.merchantList.length) this.festival.getMerchantData();
  }

  private showNewFloor(): void {
    if (!GameData.festivalData.merchant.newFloorUnlock) return;
    this.festival.showMerchantFloors();
    this.view.showNewFloor();
  }

  /** One piece a tap. */
  private onExchange({ consume, templateId }: MerchantGift): void {
    if (!consume || GameUtil.checkItemConsume(consume, true, true)) this.festival.merchantExchange(templateId, 1);
  }
}
