import { GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { ActivityScreenMediator } from '../../ActivityScreenMediator';
import type { FestivalGoldenEggSelectView } from './FestivalGoldenEggSelectView';

export class FestivalGoldenEggSelectViewMediator extends ActivityScreenMediator<FestivalGoldenEggSelectView> {
  override closeOtherPopup = false;
  protected override readonly activityId = GoldenEggStage.ACTIVITY;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_CHOOSE', this, (index: number) => {
      this.getService(FestivalService).selectGoldenEggAwardType(this.view.types[index].id);
      this.removeMediator(this);
    });
  }
}
