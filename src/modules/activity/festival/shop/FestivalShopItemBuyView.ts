import { CountPopup, limitText, mostToBuy } from '@/component';
import type { FestivalShopItem } from '@/model/meta/festival/FestivalShopItem';
import { AwardItem } from '@/model/meta/item/AwardItem';
import type { FestivalShopContext } from '@/modules/activity/commands';

const limitOf = ({ limitBuy, bought }: FestivalShopItem) =>
  limitBuy > 0 ? limitText('限購數量', limitBuy - bought, limitBuy) : '';

/** How many of a good the player wants. */
export class FestivalShopItemBuyView extends CountPopup {
  readonly shopItem: FestivalShopItem;

  constructor({ shopItem, buyNum }: FestivalShopContext) {
    const { limitBuy, bought, consumeItem, awardItem } = shopItem;
    const item = AwardItem.create(awardItem);
    super({
      max: mostToBuy({ left: limitBuy > 0 ? limitBuy - bought : undefined, price: consumeItem }),
      first: buyNum,
      item,
      description: item.getTemplate().getDesc(),
      limit: limitOf(shopItem),
      price: (count) => ({ id: consumeItem.id, num: consumeItem.num * count }),
    });
    this.shopItem = shopItem;
    shopItem.onUpdate(this, () => this.setLimit(limitOf(shopItem)));
  }
}
