import { FeatureId } from '@/conf/feature/FeatureId';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { ShareCmd } from '../commands';

export const features: FeatureTable = {
  [FeatureId.SHARE]: (feature) => ShareCmd.start(feature.id === FeatureId.SHARE ? undefined : feature),
};
