import { Updater } from '@/model/meta/Updater';

/** The gauntlet of mirages. */
export class XuyuMirageData extends Updater {
  passId = 0;
  showTarget: any = null;
  eventList: any[] = [];
}
