/*
 * Lets feature 5022 start MonsterCmd with the feature itself.
 */
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { MonsterCmd } from '../../../commands';

export const features: FeatureTable = {
  5022: (feature) => MonsterCmd.start(feature),
};
