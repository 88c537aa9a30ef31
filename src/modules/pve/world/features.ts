import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { WorldCmd } from '../commands';

export const features: FeatureTable = {
  1008: () => WorldCmd.start(),
};
