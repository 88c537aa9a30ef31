import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { OpenTreasureCmd } from '../commands';

export const features: FeatureTable = {
  5011: () => OpenTreasureCmd.start(),
};
