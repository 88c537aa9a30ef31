import { Updater } from './Updater';

/** The ancient dig. */
export class AncientData extends Updater {
  cellList: any[] = [];
}
