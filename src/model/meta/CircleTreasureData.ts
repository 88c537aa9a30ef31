import { Updater } from './Updater';

/** The recurring treasure hunt. */
export class CircleTreasureData extends Updater {
  recordList: any[] = [];
}
