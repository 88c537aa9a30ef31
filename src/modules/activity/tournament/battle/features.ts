import { order } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';

export const features: FeatureTable = {
  13001: () => order('OPEN_AREA_BATTLE'),
};
