import { askForOne } from '@/component';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import { TipsView } from '@/core/ui';
import type { PetRaceShopItem } from '@/model/meta/festival/race/PetRaceShopItem';
import { GameData } from '@/model/meta/GameData';
import { PetRaceService } from '@/model/service/activity/festival/PetRaceService';
import { PetRaceShopBuyCmd } from '../../../commands';
import { ActivityScreenMediator } from '../../../shared/ActivityScreenMediator';
import type { PetRaceShopView } from './PetRaceShopView';

export class PetRaceShopViewMediator extends ActivityScreenMediator<PetRaceShopView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.PET_RACE);
  }

  override onRegister(): void {
    const { view } = this;
    view.setData(GameData.petRaceData);
    view.on('E_BUY', this, this.onBuy);
    super.onRegister();
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  /** Of a single piece no count is asked for. */
  private onBuy(shopItem: PetRaceShopItem) {
    const { limitBuy, consumeItem } = shopItem;
    if (!shopItem.checkLimitBuyNum()) {
      TipsView.showAlert('已售罄');
      return;
    }
    if (limitBuy === 1) askForOne(consumeItem, () => this.getService(PetRaceService).petRaceShopBuy(shopItem, 1));
    else PetRaceShopBuyCmd.start({ shopItem, buyNum: 1 });
  }
}
