import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { ChapterInfoEnterCmd } from '../commands';

export const features: FeatureTable = {
  100104: (feature) => ChapterInfoEnterCmd.start(feature),
};
