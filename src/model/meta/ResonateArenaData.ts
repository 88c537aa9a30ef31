import { Updater } from './Updater';

/** The floors of the resonance arena. */
export class ResonateArenaData extends Updater {
  currentPointId = 0;
}
