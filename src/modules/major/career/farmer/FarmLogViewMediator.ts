import { FarmerService } from '@/model/service/common/career/FarmerService';
import { AbstractPopupMediator } from '@/view';
import type { FarmLogView } from './FarmLogView';

export class FarmLogViewMediator extends AbstractPopupMediator<FarmLogView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.onReconnected();
  }

  override onReconnected(): void {
    this.getService(FarmerService).getFarmPlantLog();
  }
}
