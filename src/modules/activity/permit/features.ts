/*
 * Opens the permit screen for feature 10101, handing the feature on to its command.
 */
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { PermitCmd } from '../commands';

export const features: FeatureTable = {
  10101: (feature) => PermitCmd.start(feature),
};
