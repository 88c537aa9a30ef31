import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { CareerCmd } from '../commands';

export const features: FeatureTable = {
  100306: () => CareerCmd.start(),
};
