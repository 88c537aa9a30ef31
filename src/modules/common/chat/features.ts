import { Facade } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';

export const features: FeatureTable = {
  100203: () => Facade.notify('CHAT_OPEN_CHAT_VIEW'),
};
