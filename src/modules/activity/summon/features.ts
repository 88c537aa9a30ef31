import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { CARRY_FEATURE, SUMMON_FEATURE } from '@/model/meta/summon/summonFeatures';
import { TabContext } from '@/model/meta/TabContext';
import { CarrySwordCmd, type PoolChoice, WarriorLotteryEnterCmd } from '../commands';

export const features: FeatureTable = {
  [SUMMON_FEATURE]: (feature) => WarriorLotteryEnterCmd.start(tabOf(feature)),
  [CARRY_FEATURE]: () => CarrySwordCmd.start(),
};

function tabOf(feature: Feature): TabContext<PoolChoice> | undefined {
  if (feature.parent?.id === FeatureId.SUMMON_DEFAULT)
    return new TabContext(feature.parent, { innerFeatureId: feature.id });
  return feature.id === SUMMON_FEATURE ? undefined : new TabContext(feature);
}
