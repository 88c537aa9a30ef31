import { mergeSwop } from '@/model/meta/activity/Swop';
import { SwopDesk } from '../SwopDesk';
import { SwopService } from '../SwopService';

/** The blessings of merged servers, which players swap. */
export abstract class MergeSwop extends SwopService {
  readonly swop = new SwopDesk(this, mergeSwop);

  checkMergeSwop(): void {
    this.swop.checkWish();
  }

  checkMergeSwopAward(): void {
    this.swop.checkAwards();
  }
}
