/*
 * Serves the details of a prey: the button shows its photo through the showcase service, and the
 * view is refreshed when records change.
 */
import { ShowcaseService } from '@/model/service/common/social/ShowcaseService';
import { AbstractPopupMediator } from '@/view';
import type { HuntPreyDetailView } from './HuntPreyDetailView';

export class HuntPreyDetailViewMediator extends AbstractPopupMediator<HuntPreyDetailView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.showBtn.on('click', this, () => this.getService(ShowcaseService).showHuntPhoto(view.preyTemplate.id));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('HUNT_RECORD_UPDATE', () => this.view.onUpdate());
  }

  override onReconnected(): void {
    // Records may have changed while the connection was gone, so the view is drawn again.
    this.view.onUpdate();
  }
}
