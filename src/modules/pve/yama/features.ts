import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { YamaTierCmd } from '../commands';

export const features: FeatureTable = {
  10050108: () => YamaTierCmd.start(),
};
