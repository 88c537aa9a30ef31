import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { PetRaceService } from '@/model/service/activity/festival/PetRaceService';
import { PetRaceQuestsCmd, PetRaceShopCmd } from '../../commands';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { openRaceRecords } from './openRaceRecords';
import type { PetRacePublicizeView } from './PetRacePublicizeView';

/** While it is open, the player hears of every result. */
export class PetRacePublicizeViewMediator extends ActivityScreenMediator<PetRacePublicizeView> {
  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.PET_RACE);
  }

  override onRegister(): void {
    const { view } = this;
    const race = this.getService(PetRaceService);
    view.shopBtn.on('click', this, () => PetRaceShopCmd.start());
    view.taskBtn.on('click', this, () => PetRaceQuestsCmd.start());
    view.rankBtn.on('click', this, () => openRaceRecords(race));
    view.goBtn.on('click', this, () => race.getPetRaceInfo());
    super.onRegister();
    race.joinAwardChannel();
    view.setFeature(GameData.featureData.getFeature(FeatureId.PET_RACE));
  }

  override onReconnected(): void {
    this.getService(PetRaceService).joinAwardChannel();
  }

  override onRemove(): void {
    this.view.setFeature(null);
    super.onRemove();
    this.getService(PetRaceService).exitAwardChannel();
  }
}
