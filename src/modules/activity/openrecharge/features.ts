import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { OpenRechargeCmd } from '../commands';

export const features: FeatureTable = {
  5015: () => OpenRechargeCmd.start(),
};
