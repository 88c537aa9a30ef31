import { notBuilt, Service } from '@/core/mvc';

/** Rank lists. */
export class RankService extends Service {
  getRankList(_type: number): void {
    notBuilt('RankService.getRankList');
  }
}
