import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { SharpPlusCmd } from '../commands';

export const features: FeatureTable = {
  5013: () => SharpPlusCmd.start(),
};
