import type { ShopItem } from './ShopItem';

/** What the player is about to buy, and how many of it. */
export class ShopContext {
  buyNum = 1;

  constructor(readonly shopItem: ShopItem) {}
}
