import { GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { GameData } from '@/model/meta/GameData';
import { ActivityScreenMediator } from '../../ActivityScreenMediator';
import type { FestivalGoldenEggAwardView } from './FestivalGoldenEggAwardView';

export class FestivalGoldenEggAwardViewMediator extends ActivityScreenMediator<FestivalGoldenEggAwardView> {
  override closeOtherPopup = false;

  protected get activity() {
    return GameData.activityData.getActivity(GoldenEggStage.ACTIVITY);
  }

  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
