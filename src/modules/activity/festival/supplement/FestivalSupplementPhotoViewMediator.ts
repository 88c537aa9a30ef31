import { ActivityId } from '@/conf/activity/ActivityId';
import { CommonRuleView } from '@/core/ui';
import { FestivalKitchenService } from '@/model/service/activity/festival/FestivalKitchenService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalSupplementPhotoView } from './FestivalSupplementPhotoView';

const RULE = 6908;

export class FestivalSupplementPhotoViewMediator extends ActivityScreenMediator<FestivalSupplementPhotoView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.FESTIVAL_KITCHEN;

  override onRegister(): void {
    super.onRegister();
    this.view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    this.view.on('SUPPPLE_PHOTO_CLICK', this, (id: number) =>
      this.getService(FestivalKitchenService).activateSupplePhoto(id),
    );
  }
}
