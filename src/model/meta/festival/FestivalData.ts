import { Updater } from '@/model/meta/Updater';

/** The festival that is on. */
export class FestivalData extends Updater {
  festivalSuppleList: any[] = [];
  removeFloor: any = null;
  getAirWar: any = null;
  luckyAwardList: any[] = [];
}
