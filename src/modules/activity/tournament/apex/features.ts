import { order } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';

export const features: FeatureTable = {
  31020: () => order('OPEN_APEX_BATTLE'),
};
