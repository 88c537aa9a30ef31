/*
 * Gives feature 8003 its action: the target is turned into a group context, and the shop starts
 * with it unless the group is still closed.
 */
import { TipsView } from '@/core/ui';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GameData } from '@/model/meta/GameData';
import { idsOf } from '@/model/meta/quests/idsOf';
import { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { ShopCmd } from '../commands';

/** An item's source names the group, and may name one of its shops. */
function shopsOf(target: unknown): ShopGroupContext | undefined {
  if (target instanceof ShopGroupContext) return target;
  // Missing ids count as 0. Ids [2, 202] give group 2 with its shop 202; an unknown group gives
  // undefined, and the shop then starts without a chosen group.
  const [groupId = 0, type = 0] = idsOf(target);
  const group = GameData.shopData.shopGroupMap[groupId];
  return group && new ShopGroupContext(group, group.shopMap[type]);
}

export const features: FeatureTable = {
  8003: (_, target) => {
    const shops = shopsOf(target);
    if (!shops || shops.group.isOpen()) ShopCmd.start(shops);
    else TipsView.showAlert(GameData.featureData.getFeature(shops.group.feature.featureId).getLockDesc());
  },
};
