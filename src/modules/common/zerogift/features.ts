import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { ZeroGiftCmd } from '../commands';

export const features: FeatureTable = {
  10004: () => ZeroGiftCmd.start(),
};
