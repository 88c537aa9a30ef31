import { CountPopup, limitText, mostToBuy } from '@/component';
import type { PetRaceShopItem } from '@/model/meta/festival/race/PetRaceShopItem';
import { AwardItem } from '@/model/meta/item/AwardItem';
import type { PetRaceShopContext } from '@/modules/activity/commands';

const limitOf = ({ limitBuy, bought }: PetRaceShopItem) =>
  limitBuy < 0 ? '限購數量：不限購' : limitText('限購數量', limitBuy - bought, limitBuy);

/** How many of a good the player wants. */
export class PetRaceShopBuyView extends CountPopup {
  readonly shopItem: PetRaceShopItem;

  constructor({ shopItem, buyNum }: PetRaceShopContext) {
    const { limitBuy, bought, consumeItem, awardItem } = shopItem;
    const item = AwardItem.create(awardItem);
    super({
      max: mostToBuy({ left: limitBuy < 0 ? undefined : limitBuy - bought, price: consumeItem }),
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
