import { CountPopup, limitText, mostToBuy } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import type { FestivalShopItem } from '@/model/meta/festival/FestivalShopItem';
import { GameData } from '@/model/meta/GameData';
import type { FestivalShopContext } from '@/modules/activity/commands';

const limitOf = ({ isUnlimited, limitBuy, bought }: FestivalShopItem, unlimited: string) =>
  isUnlimited ? unlimited : limitText('限購數量', limitBuy - bought, limitBuy);

const mostOf = ({ isUnlimited, limitBuy, bought, consumeItem: price }: FestivalShopItem) =>
  mostToBuy({ left: isUnlimited ? undefined : limitBuy - bought, price });

/** How many of a good the player wants. */
export class FestivalShopItemBuyView<Good extends FestivalShopItem = FestivalShopItem> extends CountPopup {
  readonly shopItem: Good;

  /** `unlimited`: what stands in place of the limit where there is none. */
  constructor({ shopItem, buyNum }: FestivalShopContext<Good>, unlimited = '') {
    const { consumeItem, awardItem } = shopItem;
    const item = AwardItem.create(awardItem);
    super({
      of: shopItem,
      max: () => mostOf(shopItem),
      first: buyNum,
      item,
      description: GameData.itemData.getDesc(item.getTemplate()),
      limit: () => limitOf(shopItem, unlimited),
      price: (count) => ({ id: consumeItem.id, num: consumeItem.num * count }),
    });
    this.shopItem = shopItem;
  }
}
