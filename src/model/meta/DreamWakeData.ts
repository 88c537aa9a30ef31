import { Updater } from './Updater';

/** The wake-up stages of the dream branch. */
export class DreamWakeData extends Updater {
  nodeList: any[] = [];
}
