import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { CareerShopCmd } from '../../../commands';

/** Sells seeds to who stands on his farm. */
const [SEED_TRADERS, SEED_SHOP] = [18, 1801];

export function openSeedShop(): void {
  const { shopData } = GameData;
  CareerShopCmd.start(new ShopGroupContext(shopData.shopGroupMap[SEED_TRADERS], shopData.getShop(SEED_SHOP)));
}
