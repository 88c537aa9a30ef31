import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { OpenWeaponCmd } from '../commands';

export const features: FeatureTable = {
  31005: (feature) => OpenWeaponCmd.start(feature),
};
