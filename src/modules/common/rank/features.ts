import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { RankCmd } from '../commands';

export const features: FeatureTable = {
  8004: () => RankCmd.start(),
};
