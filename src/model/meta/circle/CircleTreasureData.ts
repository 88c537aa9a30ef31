import { Updater } from '@/model/meta/Updater';

/** The recurring treasure hunt. */
export class CircleTreasureData extends Updater {
  recordList: any[] = [];
}
