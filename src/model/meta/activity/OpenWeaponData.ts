import { Updater } from '@/model/meta/Updater';

/** The weapon mine of the opening weeks. */
export class OpenWeaponData extends Updater {
  mineObject: any = null;
  mineRecordObject: any = null;
  currPassLevel = 0;
  passQuestsList: any[] = [];
}
