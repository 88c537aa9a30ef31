import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { LimitTotalRechargeCmd } from '../commands';

export const features: FeatureTable = {
  10003: () => LimitTotalRechargeCmd.start(),
};
