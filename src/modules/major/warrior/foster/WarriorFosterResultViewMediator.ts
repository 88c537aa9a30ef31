import { GameData } from '@/model/meta/GameData';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { AbstractPopupMediator } from '@/view';
import type { WarriorFosterResultView } from './WarriorFosterResultView';

export class WarriorFosterResultViewMediator extends AbstractPopupMediator<WarriorFosterResultView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  /** Gift offers have waited for the breakthrough. */
  override onRemove(): void {
    super.onRemove();
    GameData.warriorData.fosterUpgrade = false;
    this.getService(DeliveryGiftService).checkDeliveryGiftEject();
  }
}
