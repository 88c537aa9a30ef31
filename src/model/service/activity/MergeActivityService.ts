import { notBuilt, Service } from '@/core/mvc';

/** Activities of servers that were merged. */
export class MergeActivityService extends Service {
  checkMergeRechargeGroup(): void {
    notBuilt('MergeActivityService.checkMergeRechargeGroup');
  }

  checkMergeRechargeTipNum(): void {
    notBuilt('MergeActivityService.checkMergeRechargeTipNum');
  }

  checkMergeLoginGroup(): void {
    notBuilt('MergeActivityService.checkMergeLoginGroup');
  }

  checkMergeLogin(): void {
    notBuilt('MergeActivityService.checkMergeLogin');
  }

  checkMergeLotteryGroup(): void {
    notBuilt('MergeActivityService.checkMergeLotteryGroup');
  }

  checkMergeLottery(): void {
    notBuilt('MergeActivityService.checkMergeLottery');
  }

  /** Whether blessings can be exchanged for awards. */
  checkMergeSwopAward(): void {
    notBuilt('MergeActivityService.checkMergeSwopAward');
  }

  checkFiveDays(): void {
    notBuilt('MergeActivityService.checkFiveDays');
  }
}
