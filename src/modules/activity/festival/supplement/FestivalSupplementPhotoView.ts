import { CountDownView } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import { FestivalSupplementPhotoItem } from './FestivalSupplementPhotoItem';
import type layout from './FestivalSupplementPhotoView.layout';

export interface FestivalSupplementPhotoView extends Named<typeof layout> {}

/** The photos of all recipes. Those to activate come first. */
export class FestivalSupplementPhotoView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(ActivityId.FESTIVAL_KITCHEN);
    const time = this.timeBox.addChild(new CountDownView());
    if (activity?.isRunning()) time.setData(activity.stopTime, '{0}後結束', null, null, skinUrl('veil'));
    this.photoList.itemRender = FestivalSupplementPhotoItem;
    this.photoList.array = [...GameData.festivalData.kitchen.festivalSuppleList].sort(
      (a, b) => +b.canActivate() - +a.canActivate() || +b.hasSupple - +a.hasSupple || a.id - b.id,
    );
  }
}
