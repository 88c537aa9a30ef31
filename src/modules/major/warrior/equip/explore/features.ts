import { FeatureId } from '@/conf/feature/FeatureId';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { EquipExploreContext } from '@/model/meta/gear/EquipExploreContext';
import { WarriorInfoContext } from '@/model/meta/warrior/WarriorInfoContext';
import { EquipExploreCmd } from '../../../commands';
import { openTab } from '../../features';

export const features: FeatureTable = {
  // The source of a material names it as the target of its path. Whoever names a hero wants his page.
  [FeatureId.EQUIP_FORGE]: (feature, target: unknown) => {
    if (target instanceof WarriorInfoContext) return openTab(feature, target);
    const itemId = Array.isArray(target) ? Number(target[0]) : 0;
    EquipExploreCmd.start(itemId ? new EquipExploreContext(EquipExploreContext.ITEM, itemId) : undefined);
  },
};
