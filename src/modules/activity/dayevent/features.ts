import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { SevenDaysCmd } from '../commands';

export const features: FeatureTable = {
  17001: () => SevenDaysCmd.start(),
};
