import { Updater } from '@/model/meta/Updater';

/** The shop of the festival. */
export class FestivalShopData extends Updater {
  /** Empty until it has been asked for. */
  festivalShopActivityList: { isSoldOut(): boolean }[] = [];

  isSoldOut(): boolean {
    const goods = this.festivalShopActivityList;
    return goods.length > 0 && goods.every((good) => good.isSoldOut());
  }
}
