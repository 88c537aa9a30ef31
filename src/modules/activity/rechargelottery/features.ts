import { rechargeLotteries } from '@/model/meta/activity/rechargeLotteries';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import { RechargeLotteryCmd } from '../commands';

export const features: FeatureTable = {
  5016: () => RechargeLotteryCmd.start(rechargeLotteries.rechargeLottery),
};
