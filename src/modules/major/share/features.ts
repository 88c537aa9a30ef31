import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { ShareCmd } from '../commands';

export const SHARE = 5020;

export const features: FeatureTable = {
  [SHARE]: (feature) => ShareCmd.start(feature.id === SHARE ? undefined : feature),
};
