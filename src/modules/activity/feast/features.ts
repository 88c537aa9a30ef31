import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { FeastCmd } from '../commands';

export const features: FeatureTable = {
  100214: () => FeastCmd.start(),
};
