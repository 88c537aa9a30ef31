import { Updater } from '@/model/meta/Updater';

/** The ancient dig. */
export class AncientData extends Updater {
  cellList: any[] = [];
}
