import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { AbstractPopupMediator } from '@/view';
import type { FarmPlantPhotoDetailView } from './FarmPlantPhotoDetailView';

export class FarmPlantPhotoDetailViewMediator extends AbstractPopupMediator<FarmPlantPhotoDetailView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.showBtn.on('click', this, () => this.getService(ShowcaseService).showPlantPhoto(view.itemTemplate.target));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FARM_PLANT_RECORD_UPDATE', () => this.view.onUpdate());
  }

  override onReconnected(): void {
    this.view.onUpdate();
  }
}
