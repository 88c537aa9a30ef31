import { notBuilt, Service } from '@/core/mvc';

/** The contest of fishers, hunters and farmers. */
export class ContestService extends Service {
  checkContestQuests(): void {
    notBuilt('ContestService.checkContestQuests');
  }
}
