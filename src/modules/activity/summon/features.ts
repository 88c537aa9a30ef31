/*
 * Maps the summon features to the commands that open their screens, with `tabOf` choosing the tab.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { TabContext } from '@/model/meta/TabContext';
import { CarrySwordCmd, type PoolChoice, WarriorLotteryEnterCmd } from '../commands';

export const features: FeatureTable = {
  [FeatureId.SUMMON]: (feature) => WarriorLotteryEnterCmd.start(tabOf(feature)),
  [FeatureId.CARRY_SWORD]: () => CarrySwordCmd.start(),
};

function tabOf(feature: Feature): TabContext<PoolChoice> | undefined {
  // A pool below the default summon feature opens its parent's tab and is passed along as the
  // inner choice.
  if (feature.parent?.id === FeatureId.SUMMON_DEFAULT)
    return new TabContext(feature.parent, { innerFeatureId: feature.id });
  // The summon feature itself names no tab, so the command starts without one.
  return feature.id === FeatureId.SUMMON ? undefined : new TabContext(feature);
}
