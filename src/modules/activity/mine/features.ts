import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { MineCmd } from '../commands';

export const features: FeatureTable = {
  26001: () => MineCmd.start(),
};
