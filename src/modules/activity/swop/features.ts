import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { OpenSwopCmd } from '../commands';

export const features: FeatureTable = {
  31003: (feature) => OpenSwopCmd.start(feature),
};
