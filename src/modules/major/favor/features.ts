import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { FavorCmd } from '../commands';
export const GIFTS = 120010101;

export const features: FeatureTable = {
  12001: (feature) => FavorCmd.start(feature),
};
