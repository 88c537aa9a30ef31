import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A kind of goods within the shop for money. */
export class ShopItemSubTypeTemplate extends Template {
  id = 0;
  name = '';
  directBuy = false;

  /** Those that are bought directly, each on its own tab. */
  static get directBuyGiftLimitType(): number[] {
    return GameConfig.getSheetList('shopItemSubType', 'id')
      .filter((one) => one.directBuy)
      .map((one) => one.id);
  }
}
