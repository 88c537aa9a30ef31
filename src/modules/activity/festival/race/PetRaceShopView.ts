import { GoodsCard, limitText, ShelfShopView, type Ware } from '@/component';
import type { PetRaceData } from '@/model/meta/festival/race/PetRaceData';
import type { PetRaceShopItem } from '@/model/meta/festival/race/PetRaceShopItem';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { follow } from '@/model/meta/Updater';

/** Raises "E_BUY" with the good. */
class PetRaceShopViewItem extends GoodsCard<PetRaceShopItem> {
  protected describe(good: PetRaceShopItem): Ware {
    const { awardItem, consumeItem, limitBuy, bought } = good;
    return {
      award: AwardItem.create(awardItem),
      price: consumeItem,
      limit: limitBuy < 0 ? '' : limitText('限購', limitBuy - bought, limitBuy),
      soldOut: !good.checkLimitBuyNum(),
    };
  }
}

/** What the winnings of the bets buy. */
export class PetRaceShopView extends ShelfShopView {
  private data: PetRaceData | null = null;

  constructor() {
    super({ title: '賽跑商店', card: PetRaceShopViewItem, hangings: 'lanterns' });
  }

  setData(data: PetRaceData | null): void {
    this.data = data;
    follow(this, data, this.draw);
    this.draw();
  }

  private draw(): void {
    const goods = this.data?.shopTemplateList ?? [];
    this.setCurrency(goods[0]?.consumeItem.id ?? 0);
    this.setGoods(goods);
  }
}
