import { AreaActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { PetRaceService } from '@/model/service/activity/festival/PetRaceService';
import { ActivityScreenMediator } from '../../../shared/ActivityScreenMediator';
import type { PetRaceShopBuyView } from './PetRaceShopBuyView';

export class PetRaceShopBuyViewMediator extends ActivityScreenMediator<PetRaceShopBuyView> {
  override closeOtherPopup = false;

  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.PET_RACE);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.onBuy(
      this,
      (count) => this.getService(PetRaceService).petRaceShopBuy(view.shopItem, count),
      'PET_RACE_SHOP_BUY',
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ITEM_PATH', () => this.removeMediator(this));
  }
}
