import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { MergeActivityCmd } from '../commands';

export const features: FeatureTable = {
  5024: (feature) => MergeActivityCmd.start(feature),
};
