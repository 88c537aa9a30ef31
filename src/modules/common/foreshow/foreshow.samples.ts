/*
 * Defines one sample, next, that opens the popup through FeatureForeshowCmd.
 */
import type { Samples } from '../../../../test/sample';
import { FeatureForeshowCmd } from '../commands';

export default {
  next: { open: FeatureForeshowCmd },
} satisfies Samples;
