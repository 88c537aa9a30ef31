import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import type { MerchantGift } from '@/model/meta/festival/Merchant';
import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { AbstractPopupMediator } from '@/view';
import type { FestivalMerchantView } from './FestivalMerchantView';

export class FestivalMerchantViewMediator extends AbstractPopupMediator<FestivalMerchantView> {
  private get festival(): FestivalService {
    return this.getService(FestivalService);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { festivalData: record } = GameData.profile;
    view.layout();
    view.on('E_FLOOR', this, (chosen: number) =>
      view.selectNewFloor(record.merchantFloorList.find(({ floor }) => floor === chosen)),
    );
    view.on('E_MERCHANT_EXCHANGE', this, this.onExchange);
    view.on('E_MERCHANT_LOCKED', this, this.tellWhatLacks);
    record.onUpdate(this, this.showNewFloor);
    // He may have left while it was opening.
    this.showNewFloor();
    this.onStartAgain();
  }

  override onStartAgain(): void {
    if (!GameData.profile.festivalData.merchantList.length) this.festival.getMerchantData();
  }

  /** The new floor opens before the player's eyes. */
  private showNewFloor(): void {
    const { festivalData: record } = GameData.profile;
    if (!record.newFloorUnlock) return;
    this.festival.showMerchantFloors();
    const floor = record.merchantFloorList.findLast(({ unlock }) => unlock);
    if (!floor) return;
    this.view.selectNewFloor(floor);
    this.view.celebrate(floor);
  }

  /** One piece a tap. */
  private onExchange({ consume, templateId }: MerchantGift): void {
    if (!consume || GameUtil.checkItemConsume(consume, true, true)) this.festival.merchantExchange(templateId, 1);
  }

  private tellWhatLacks({ getFloor: floor }: MerchantGift): void {
    const { lessConsume } = floor ?? {};
    if (!lessConsume) return;
    const lack = `${lessConsume.num}${GameConfig.getItemTemplate(lessConsume.id)?.name ?? ''}`;
    TipsView.showAlert(GameResource.getResource('再消耗{0}可解鎖本層禮包', lack));
  }
}
