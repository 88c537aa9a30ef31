import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { MazeFeatureListCmd } from '../commands';

export const features: FeatureTable = {
  7002: () => MazeFeatureListCmd.start(),
};
