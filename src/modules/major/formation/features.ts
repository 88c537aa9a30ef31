import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { UniversalFormationCmd } from '../commands';

export const features: FeatureTable = {
  100402: (_feature, formationType?: number) => UniversalFormationCmd.start(formationType),
};
