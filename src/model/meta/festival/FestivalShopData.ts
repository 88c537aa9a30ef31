import { Updater } from '@/model/meta/Updater';

/** The shop of the festival. */
export class FestivalShopData extends Updater {
  festivalShopActivityList: any[] = [];
}
