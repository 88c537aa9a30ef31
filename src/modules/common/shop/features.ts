import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { idsOf } from '@/model/meta/quests/idsOf';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { ShopCmd } from '../commands';

export const features: FeatureTable = {
  /** An item's source names the group, and may name one of its shops. */
  8003: (_, target) => {
    if (target instanceof ShopGroupContext) return ShopCmd.start(target);
    const [groupId = 0, type = 0] = idsOf(target);
    const group = GameData.shopData.shopGroupMap[groupId];
    ShopCmd.start(group && new ShopGroupContext(group, group.shopMap[type]));
  },
};
