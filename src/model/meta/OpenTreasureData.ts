import { Updater } from './Updater';

/** The treasure map of the opening weeks. */
export class OpenTreasureData extends Updater {
  fragmentList: any[] = [];
}
