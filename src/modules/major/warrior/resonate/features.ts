/*
 * Opens the resonance popup for its feature entry, handing the feature on only when it is not the
 * resonance itself.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { ResonateCmd } from '../../commands';

export const features: FeatureTable = {
  [FeatureId.RESONANCE]: (feature) => ResonateCmd.start(feature.id === FeatureId.RESONANCE ? undefined : feature),
};
