import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { GoldenHouseCmd, GoldenHouseGiftCmd } from '../commands';

export const features: FeatureTable = {
  31012: () => GoldenHouseCmd.start(),
  3101201: () => GoldenHouseGiftCmd.start(),
};
