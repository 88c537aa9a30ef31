import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { AncientCmd } from '../commands';

export const features: FeatureTable = {
  5010: () => AncientCmd.start(),
};
