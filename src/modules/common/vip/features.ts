import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { TabContext } from '@/model/meta/TabContext';
import { VipCmd } from '../commands';

export const features: FeatureTable = {
  9101: (feature, context) => VipCmd.start(context ?? new TabContext(feature)),
};
