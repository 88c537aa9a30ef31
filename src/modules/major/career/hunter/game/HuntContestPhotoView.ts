import { AreaActivityId } from '@/conf/activity/ActivityId';
import type { HuntGround } from '@/model/meta/career/HuntGround';
import { ContestPhotoView } from '../../ContestPhotoView';
import { HuntContestPhotoViewItem } from './HuntContestPhotoViewItem';

export class HuntContestPhotoView extends ContestPhotoView {
  readonly activityId = AreaActivityId.HUNT_CONTEST;

  constructor(private readonly ground: HuntGround) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const ground = this.ground.getTemplate();
    const preys = ground.getPreyTemplateList().sort((a, b) => b.color - a.color || b.id - a.id);
    this.fill(ground.name, HuntContestPhotoViewItem, preys, '');
  }
}
