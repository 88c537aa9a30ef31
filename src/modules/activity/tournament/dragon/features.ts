import { Facade } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';

export const features: FeatureTable = {
  21001: () => Facade.notify('OPEN_DRAGON_BATTLE'),
};
