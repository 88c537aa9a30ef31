import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { TeamPointCmd } from '../commands';

export const features: FeatureTable = {
  10050106: () => TeamPointCmd.start(),
};
