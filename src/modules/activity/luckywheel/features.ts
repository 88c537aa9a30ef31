import { luckyWheels } from '@/model/meta/activity/luckyWheels';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { LuckyWheelCmd } from '../commands';

export const features: FeatureTable = {
  5009: () => LuckyWheelCmd.start(luckyWheels.luckyWheel),
};
