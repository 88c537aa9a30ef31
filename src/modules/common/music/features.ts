import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { FairySoundCmd } from '../commands';

export const features: FeatureTable = {
  180010105: () => FairySoundCmd.start(),
};
