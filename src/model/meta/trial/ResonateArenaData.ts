import { Updater } from '@/model/meta/Updater';

/** The floors of the resonance arena. */
export class ResonateArenaData extends Updater {
  currentPointId = 0;
}
