import { Template } from '@/conf/Template';

/** How the opening of a feature is announced. */
export class FeaturePreviewTemplate extends Template {
  featureId = 0;
  /** A screen of its own announces it. */
  eject = false;
  /** Of several new features, the one with the smallest is announced first. */
  order = 0;
  /** The feature's picture. */
  assets = '';
}
