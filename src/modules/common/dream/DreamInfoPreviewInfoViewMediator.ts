/*
 * Turns a tap on the award box into a claim for the preview's template.
 */
import { PreviewService } from '@/model/service/common/profile/PreviewService';
import { AbstractPopupMediator } from '@/view';
import type { DreamInfoPreviewInfoView } from './DreamInfoPreviewInfoView';

/** Lies over the list of previews. */
export class DreamInfoPreviewInfoViewMediator extends AbstractPopupMediator<DreamInfoPreviewInfoView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.itemView.on('click', this, this.receive);
  }

  private receive(): void {
    // The received state is read at the tap, not on registering, so once the claim is on record a
    // further tap sends nothing.
    const { received, templateId } = this.view.preview;
    if (!received) this.getService(PreviewService).receiveDreamInfoPreviewAward(templateId);
  }
}
