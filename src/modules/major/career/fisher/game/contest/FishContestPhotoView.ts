import { AreaActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import type { FishGround } from '@/model/meta/career/FishGround';
import { ContestPhotoView } from '../../../ContestPhotoView';
import { FishContestItemView } from './FishContestItemView';

export class FishContestPhotoView extends ContestPhotoView {
  readonly activityId = AreaActivityId.FISH_CONTEST;

  constructor(private readonly ground: FishGround) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { name, fishList } = this.ground.getTemplate();
    const fish = fishList.map((id) => GameConfig.getItemTemplate(GameConfig.getFishTemplate(id)!.itemTemplateId)!);
    fish.sort((a, b) => b.color - a.color || Number(!!b.halo) - Number(!!a.halo));
    this.fill(name, FishContestItemView, fish, '<#g>不同種類的魚分值不同<#n>');
  }
}
