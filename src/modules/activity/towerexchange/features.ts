import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { TowerExchangeCmd } from '../commands';

export const features: FeatureTable = {
  5019: () => TowerExchangeCmd.start(),
};
