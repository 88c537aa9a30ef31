import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { refill } from '@/model/meta/refill';
import { type Fields, Updater } from '@/model/meta/Updater';
import { FestivalShopItem } from './FestivalShopItem';

/** What the festival's merchant sells. */
export class FestivalShopData extends Updater {
  /** Empty until it has been asked for. */
  festivalShopActivityList: FestivalShopItem[] = [];
  festivalShopActivityMap: Record<number, FestivalShopItem> = {};
  /** The launch of the run that the goods belong to. */
  private launchTime = 0;

  setGoods(records: readonly ({ templateId: number } & Fields<FestivalShopItem>)[]): void {
    this.festivalShopActivityList = refill(
      this.festivalShopActivityMap,
      records,
      'templateId',
      () => new FestivalShopItem(),
      { bought: 0 },
    );
    this.launchTime = GameData.activityData.getActivity(ActivityId.FESTIVAL_SHOP)?.launchTime ?? 0;
  }

  /** Forgets the goods of an earlier run. */
  checkActivity(): void {
    if (this.launchTime === GameData.activityData.getActivity(ActivityId.FESTIVAL_SHOP)?.launchTime) return;
    this.festivalShopActivityList = [];
    this.festivalShopActivityMap = {};
    this.update();
  }

  isSoldOut(): boolean {
    const goods = this.festivalShopActivityList;
    return goods.length > 0 && goods.every((good) => !good.checkLimitBuyNum());
  }
}
