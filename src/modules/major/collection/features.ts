import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { CollectionCmd, CollectionExpCmd } from '../commands';

export const features: FeatureTable = {
  15001: (feature) => CollectionCmd.start(feature),
  1500102: () => CollectionExpCmd.start(),
};
