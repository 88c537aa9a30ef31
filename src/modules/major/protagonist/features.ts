import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { MajorCmd } from '../commands';

export const features: FeatureTable = {
  1003: () => MajorCmd.start(),
};
