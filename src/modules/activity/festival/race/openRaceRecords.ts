import type { PetRaceService } from '@/model/service/activity/festival/PetRaceService';
import { openPopup } from '@/view';
import { PetRaceRecordView } from './PetRaceRecordView';
import { PetRaceRecordViewMediator } from './PetRaceRecordViewMediator';

/** The player's bets and the rank of all who bet. Both are asked for anew. */
export function openRaceRecords(race: PetRaceService): void {
  race.getMyGussLog();
  race.getRaceRank();
  openPopup(PetRaceRecordViewMediator, PetRaceRecordView);
}
