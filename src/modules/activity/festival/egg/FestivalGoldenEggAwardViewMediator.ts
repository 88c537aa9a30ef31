import { ActivityId } from '@/conf/activity/ActivityId';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalGoldenEggAwardView } from './FestivalGoldenEggAwardView';

export class FestivalGoldenEggAwardViewMediator extends ActivityScreenMediator<FestivalGoldenEggAwardView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.FESTIVAL_EGG;
}
