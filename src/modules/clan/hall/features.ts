import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { ClanCmd } from '../commands';

export const features: FeatureTable = {
  7001: (feature) => ClanCmd.start(feature.id),
};
