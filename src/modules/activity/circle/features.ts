import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { CircleActivityCmd } from '../commands';

export const features: FeatureTable = {
  31008: (feature) => CircleActivityCmd.start(feature),
};
