import { AbstractFullTabPopupMediator } from '@/component';
import { AreaActivityId } from '@/conf/activity/ActivityId';
import type { PetRaceRecordView } from './PetRaceRecordView';

/** The hall or the track waits below it. */
export class PetRaceRecordViewMediator extends AbstractFullTabPopupMediator<PetRaceRecordView> {
  override readonly isFullPopup = false;
  override closeOtherPopup = false;
  override hideRes = true;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => data.id === AreaActivityId.PET_RACE && this.removeMediator(this));
  }
}
