import type { HuntGround } from '@/model/meta/career/HuntGround';
import { ContestPhotoView } from '../../ContestPhotoView';
import { HuntContestPhotoViewItem } from './HuntContestPhotoViewItem';

export class HuntContestPhotoView extends ContestPhotoView {
  readonly activityId = 1007;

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
