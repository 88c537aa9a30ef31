import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { AreaArenaCmd } from '../../../commands';

export const features: FeatureTable = {
  10050104: () => AreaArenaCmd.start(),
  1005012: () => AreaArenaCmd.start(),
};
