import { Facade } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';

export const features: FeatureTable = {
  31020: () => Facade.notify('OPEN_APEX_BATTLE'),
};
