import { Updater } from './Updater';

/** What can be shared, and the awards for it. */
export class ShareData extends Updater {
  nodeList: any[] = [];
  currShareNode: any = null;
}
