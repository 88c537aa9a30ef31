import type { Feature } from '@/model/meta/feature/Feature';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { HunterCmd } from '../../commands';

const openTab = (feature: Feature) => HunterCmd.start(feature);

export const features: FeatureTable = {
  10030602: () => HunterCmd.start(),
  1003060201: openTab,
  1003060202: openTab,
  1003060203: openTab,
  1003060204: openTab,
};
