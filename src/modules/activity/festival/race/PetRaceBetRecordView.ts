import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullPopup } from '@/view';
import { PetRaceBetRecordItemView } from './PetRaceBetRecordItemView';
import type layout from './PetRaceBetRecordView.layout';

export interface PetRaceBetRecordView extends Named<typeof layout> {}

/** The races that the player has bet on, the latest first. */
export class PetRaceBetRecordView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    this.recordList.itemRender = PetRaceBetRecordItemView;
    GameData.petRaceData.onUpdate(this, this.onUpdate);
    this.onUpdate();
  }

  private onUpdate() {
    const logs = [...GameData.petRaceData.myGuessList].sort((a, b) => b.raceIndex - a.raceIndex);
    this.recordList.array = logs;
    this.nothingView.visible = !logs.length;
  }
}
