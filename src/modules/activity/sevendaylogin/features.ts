import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { SevenDayLoginCmd } from '../commands';

export const features: FeatureTable = {
  14001: () => SevenDayLoginCmd.start(),
};
