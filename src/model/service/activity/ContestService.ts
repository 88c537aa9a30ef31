import { notBuilt, Service } from '@/core/mvc';

/** The contest of fishers, hunters and farmers. */
export class ContestService extends Service {
  /** Asks for the player's rank and best score in the hunting contest. */
  getHuntRankData(): void {
    notBuilt('ContestService.getHuntRankData');
  }

  checkContestQuests(): void {
    notBuilt('ContestService.checkContestQuests');
  }
}
