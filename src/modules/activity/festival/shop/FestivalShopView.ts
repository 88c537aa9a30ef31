import { GoodsCard, limitText, ShelfShopView, type Ware } from '@/component';
import type { FestivalShopData } from '@/model/meta/festival/FestivalShopData';
import type { FestivalShopItem } from '@/model/meta/festival/FestivalShopItem';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { follow } from '@/model/meta/Updater';

const ACTIVITY = 6003;

/** Raises "E_BUY" with the good. */
class FestivalShopViewItem extends GoodsCard<FestivalShopItem> {
  protected describe(good: FestivalShopItem): Ware {
    const { awardItem, consumeItem, limitBuy, bought } = good;
    return {
      award: AwardItem.create(awardItem),
      price: consumeItem,
      limit: limitBuy > 0 ? limitText('限購', limitBuy - bought, limitBuy) : '',
      soldOut: !good.checkLimitBuyNum(),
    };
  }
}

/** What the festival's merchant sells at the inn. */
export class FestivalShopView extends ShelfShopView {
  private goods: FestivalShopData | null = null;

  constructor() {
    super({ title: '節慶商店', card: FestivalShopViewItem, hangings: 'lanterns' });
  }

  override createChildren(): void {
    super.createChildren();
    const activity = GameData.activityData.getActivity(ACTIVITY);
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
  }
}
