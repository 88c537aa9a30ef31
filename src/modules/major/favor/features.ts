import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { FavorCmd } from '../commands';

/** The partners' cards; its child is the page with a partner's gifts. */
export const PARTNERS = 1200101;
export const CREDIT = 1200102;
export const GIFTS = 120010101;

export const features: FeatureTable = {
  12001: (feature) => FavorCmd.start(feature),
};
