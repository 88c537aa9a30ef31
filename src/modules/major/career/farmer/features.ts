import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { FarmerCmd } from '../../commands';

const openTab = (feature: Feature) => FarmerCmd.start(feature);

export const features: FeatureTable = {
  10030603: () => FarmerCmd.start(),
  1003060301: openTab,
  1003060302: openTab,
  1003060303: openTab,
  1003060304: openTab,
};
