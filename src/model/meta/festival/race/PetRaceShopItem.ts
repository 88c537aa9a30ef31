import { FestivalShopItem } from '@/model/meta/festival/FestivalShopItem';

/** A good of the race's shop. Here a limit below 0 means none. */
export class PetRaceShopItem extends FestivalShopItem {
  /** Whether it lights the shop's dot. */
  showRed = false;

  override get isUnlimited(): boolean {
    return this.limitBuy < 0;
  }
}
