import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { SwordTrainCmd } from '../../commands';

export const features: FeatureTable = {
  10050107: (feature) => SwordTrainCmd.start(feature.id === 10050107 ? null : feature),
};
