/*
 * Both calls just pass their own name to `notBuilt` and touch no state.
 */
import { notBuilt, Service } from '@/core/mvc';

/** The fishing contest of teams. */
export class FishContestService extends Service {
  resetContestLocker(): void {
    notBuilt('FishContestService.resetContestLocker');
  }

  checkTeamExist(): void {
    notBuilt('FishContestService.checkTeamExist');
  }
}
