import { Updater } from '@/model/meta/Updater';

/** The pet race and the player's bet. */
export class PetRaceData extends Updater {
  openPetRaceScene = false;
  betPetRaceId = 0;
  racePetMap: Record<number, any> = {};
}
