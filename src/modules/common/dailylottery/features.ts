import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { DailyLotteryCmd } from '../commands';

export const features: FeatureTable = {
  30002: () => DailyLotteryCmd.start(),
};
