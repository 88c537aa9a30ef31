import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { AbstractPopupMediator } from '@/view';
import type { FishDetailView } from './FishDetailView';

export class FishDetailViewMediator extends AbstractPopupMediator<FishDetailView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.showBtn.on('click', this, () => this.getService(ShowcaseService).showFishPhoto(view.itemTemplate.target));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FISH_RECORD_UPDATE', () => this.view.onUpdate());
  }

  override onReconnected(): void {
    this.view.onUpdate();
  }
}
