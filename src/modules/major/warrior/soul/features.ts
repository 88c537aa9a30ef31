import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { SoulEquipBagCmd } from '../../commands';

export const SOUL_BAG = 1004010601;
export const SOUL_RAISE = 1004010602;

export const features: FeatureTable = {
  [SOUL_BAG]: () => SoulEquipBagCmd.start(),
};
