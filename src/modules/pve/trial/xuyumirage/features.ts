import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { XuyuMirageCmd } from '../../commands';

export const features: FeatureTable = {
  10050103: () => XuyuMirageCmd.start(),
};
