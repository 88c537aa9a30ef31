import { GameData } from '@/model/meta/GameData';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import type { Sample, Samples } from '../../../../../test/sample';
import { CareerShopCmd } from '../../commands';

const shop = (group: number, type: number): Sample => ({
  open: () => {
    const { shopData } = GameData;
    CareerShopCmd.start(new ShopGroupContext(shopData.shopGroupMap[group], shopData.getShop(type)));
  },
});

export default {
  fisher: shop(15, 1501),
  hunter: shop(16, 1601),
  seeds: shop(18, 1801),
  farmer: shop(19, 1902),
} satisfies Samples;
