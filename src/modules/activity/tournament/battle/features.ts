import { Facade } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';

export const features: FeatureTable = {
  13001: () => Facade.notify('OPEN_AREA_BATTLE'),
};
