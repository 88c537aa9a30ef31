import { Updater } from './Updater';

/** The shop of the festival. */
export class FestivalShopData extends Updater {
  festivalShopActivityList: any[] = [];
}
