import { GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalGoldenEggAwardView } from './FestivalGoldenEggAwardView';

export class FestivalGoldenEggAwardViewMediator extends ActivityScreenMediator<FestivalGoldenEggAwardView> {
  override closeOtherPopup = false;
  protected override readonly activityId = GoldenEggStage.ACTIVITY;
}
