/*
 * Lets feature 21001 open the tournament's hub when called.
 */
import { order } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';

export const features: FeatureTable = {
  21001: () => order('OPEN_DRAGON_BATTLE'),
};
