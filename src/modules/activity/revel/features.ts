import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { RevelCmd } from '../commands';

export const features: FeatureTable = {
  23001: (feature) => RevelCmd.start(feature),
};
