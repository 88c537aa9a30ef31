import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { TabContext } from '@/model/meta/TabContext';
import { VipCmd } from '../commands';

export const features: FeatureTable = {
  6001: () => VipCmd.start(),
  9101: (feature, context) => VipCmd.start(context instanceof TabContext ? context : new TabContext(feature)),
};
