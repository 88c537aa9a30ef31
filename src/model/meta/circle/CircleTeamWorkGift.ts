import type { ShopItemTemplate } from '@/conf/shop/shop';
import { FestivalGift } from '@/model/meta/festival/FestivalGift';

/** A pack beside the common purchases. It is counted and priced as those of the festival. */
export class CircleTeamWorkGift extends FestivalGift {
  getShopItemTemplate(): ShopItemTemplate | null {
    return this.getTemplate();
  }
}
