import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { BankCmd } from '../commands';

export const features: FeatureTable = {
  24001: () => BankCmd.start(),
};
