import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { TrialPointCmd } from '../../commands';

export const features: FeatureTable = {
  10050102: (feature) => TrialPointCmd.start(feature.id === 10050102 ? null : feature),
};
