import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { ResFindCmd } from '../commands';

export const features: FeatureTable = {
  31007: () => ResFindCmd.start(),
};
