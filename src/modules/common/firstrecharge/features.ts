/*
 * Tells by feature id which of the two windows opens.
 */
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { AfterRechargeCmd, FirstRechargeCmd } from '../commands';

export const features: FeatureTable = {
  10001: () => FirstRechargeCmd.start(),
  10002: () => AfterRechargeCmd.start(),
};
