import { Updater } from './Updater';

/** The training rooms. */
export class TrainData extends Updater {
  roomMap: Record<number, any> = {};
}
