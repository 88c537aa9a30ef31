import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { BagCmd } from '../commands';

export const features: FeatureTable = {
  1006: (feature) => BagCmd.start(feature),
};
