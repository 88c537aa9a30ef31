import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { DirectBuyGiftEnterCmd } from '../../commands';

export const features: FeatureTable = {
  5006: (feature) => DirectBuyGiftEnterCmd.start(feature),
};
