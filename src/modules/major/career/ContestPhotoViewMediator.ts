import { AbstractPopupMediator } from '@/view';
import type { ContestPhotoView } from './ContestPhotoView';

export abstract class ContestPhotoViewMediator extends AbstractPopupMediator<ContestPhotoView> {
  override closeOtherPopup = false;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => data.id === this.view.activityId && this.removeMediator(this));
  }
}
