import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { PartnerCmd } from '../commands';

export const features: FeatureTable = {
  1004: () => PartnerCmd.start(),
};
