import type { PetRaceShopItem } from '@/model/meta/festival/race/PetRaceShopItem';
import type { FestivalShopContext } from '@/modules/activity/commands';
import { FestivalShopItemBuyView } from '../../shop/FestivalShopItemBuyView';

/** The race's shop also says where there is no limit. */
export class PetRaceShopBuyView extends FestivalShopItemBuyView<PetRaceShopItem> {
  constructor(context: FestivalShopContext<PetRaceShopItem>) {
    super(context, '限購數量：不限購');
  }
}
