import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { FortuneCatCmd } from '../commands';

export const features: FeatureTable = {
  31011: () => FortuneCatCmd.start(),
};
