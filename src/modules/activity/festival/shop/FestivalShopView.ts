import { ShelfShopView } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { FestivalShopData } from '@/model/meta/festival/FestivalShopData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { FestivalGoodsCard } from '../FestivalGoodsCard';

/** What the festival's merchant sells at the inn. */
export class FestivalShopView extends ShelfShopView {
  private goods: FestivalShopData | null = null;

  constructor() {
    super({ title: '節慶商店', card: FestivalGoodsCard, hangings: 'lanterns' });
  }

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(ActivityId.FESTIVAL_SHOP);
    this.setTime(activity?.isRunning() ? activity.stopTime : 0);
  }

  setData(goods: FestivalShopData | null): void {
    this.goods = goods;
    follow(this, goods, this.draw);
    this.draw();
  }

  private draw(): void {
    const goods = this.goods?.festivalShopActivityList ?? [];
    this.setCurrency(goods[0]?.consumeItem.id ?? 0);
    this.setGoods(goods.sort((a, b) => a.templateId - b.templateId));
    // He always has some: they are on their way.
    this.nothingView.visible = false;
  }
}
