import { AreaActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { PetRaceService } from '@/model/service/activity/festival/PetRaceService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { PetRaceGuessView } from './PetRaceGuessView';

const BET_TYPE = 1;

export class PetRaceGuessViewMediator extends ActivityScreenMediator<PetRaceGuessView> {
  protected override get activity() {
    return GameData.areaActivityData.getAreaActivity(AreaActivityId.PET_RACE);
  }

  override onRegister(): void {
    super.onRegister();
    this.view.bigForceBtn.on('click', this, this.onBigForceGuess);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PET_RACE_BET_SUCC', () => this.removeMediator(this));
  }

  /** One bet a race. */
  private onBigForceGuess() {
    if (GameData.petRaceData.betPetRaceId > 0) return;
    this.getService(PetRaceService).onRacePetBet(BET_TYPE, this.view.racePetTemplate.id);
  }
}
