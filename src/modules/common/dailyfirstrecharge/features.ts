import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { DailyFirstRechargeCmd } from '../commands';

export const features: FeatureTable = {
  30001: () => DailyFirstRechargeCmd.start(),
};
