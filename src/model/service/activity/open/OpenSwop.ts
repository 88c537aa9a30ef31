import { openSwop } from '@/model/meta/activity/Swop';
import { SwopDesk } from '../SwopDesk';
import { SwopService } from '../SwopService';

export const REMOTE = 'openActivityRO';

/** The blessings of a new server, which players swap. */
export abstract class OpenSwop extends SwopService {
  readonly swop = new SwopDesk(this, openSwop);

  checkOpenSwop(): void {
    this.swop.checkWish();
  }

  checkOpenSwopAward(): void {
    this.swop.checkAwards();
  }
}
