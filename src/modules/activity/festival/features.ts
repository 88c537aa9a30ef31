import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { FestivalCmd } from '../commands';

export const features: FeatureTable = {
  5018: (feature) => FestivalCmd.start(feature),
};
