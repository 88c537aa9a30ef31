import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { ContestCmd } from '../commands';

export const features: FeatureTable = {
  31004: (feature) => ContestCmd.start(feature),
};
