import { FishPhoto } from '@/model/meta/career/FishGround';
import { FisherService } from '@/model/service/common/career/FisherService';
import { AbstractPopupMediator } from '@/view';
import type { FisherGroundPhotoView } from './FisherGroundPhotoView';

/** Closing it, the player has seen what was new. */
export class FisherGroundPhotoViewMediator extends AbstractPopupMediator<FisherGroundPhotoView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.activeBtn.on('click', this, () => this.getService(FisherService).activeFishPlacePhoto(view.ground));
  }

  override onRemove(): void {
    const { ground } = this.view;
    super.onRemove();
    for (const photo of ground.fishPhotoList) photo.removeFlag(FishPhoto.FLAG_NEW);
    ground.update();
  }
}
