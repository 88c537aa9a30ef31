import { ActivityId } from '@/conf/activity/ActivityId';
import { FestivalEggService } from '@/model/service/activity/festival/FestivalEggService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalGoldenEggSelectView } from './FestivalGoldenEggSelectView';

export class FestivalGoldenEggSelectViewMediator extends ActivityScreenMediator<FestivalGoldenEggSelectView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.FESTIVAL_EGG;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_CHOOSE', this, (index: number) => {
      this.getService(FestivalEggService).selectGoldenEggAwardType(this.view.types[index].id);
      this.removeMediator(this);
    });
  }
}
