import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { WelfareActivityCmd } from '../commands';

export const features: FeatureTable = {
  5007: (feature) => WelfareActivityCmd.start(feature),
};
