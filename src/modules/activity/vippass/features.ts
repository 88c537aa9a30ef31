import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { VipPassCmd } from '../commands';

export const features: FeatureTable = {
  5021: () => VipPassCmd.start(),
};
