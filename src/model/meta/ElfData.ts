import { Updater } from './Updater';

/** Spirits and where they stand. */
export class ElfData extends Updater {
  positionList: any[] = [];
  selectElfItem: any = null;
  elfMapPhoto: any = null;
}
