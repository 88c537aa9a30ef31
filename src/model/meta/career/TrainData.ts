import { Updater } from '@/model/meta/Updater';

/** The training rooms. */
export class TrainData extends Updater {
  roomMap: Record<number, any> = {};
}
