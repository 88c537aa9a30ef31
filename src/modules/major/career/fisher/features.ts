import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { FisherCmd } from '../../commands';

const openTab = (feature: Feature) => FisherCmd.start(feature);

export const features: FeatureTable = {
  10030601: () => FisherCmd.start(),
  1003060101: openTab,
  1003060102: openTab,
  1003060103: openTab,
  1003060104: openTab,
};
