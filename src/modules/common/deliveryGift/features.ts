/*
 * Ties feature 16001 to the command that opens the pack.
 */
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { DeliveryGiftCmd } from '../commands';

export const features: FeatureTable = {
  16001: () => DeliveryGiftCmd.start(),
};
