import { AbstractFullTabPopup, FeatureWith_128 } from '@/component';
import type { GameRank } from './gameRanks';

/** Who has come farthest in a game of the festival, and what his place will bring him. */
export class FestivalGameRankView extends AbstractFullTabPopup {
  override readonly ground = 'ui/bg/result_podium.png';

  constructor(readonly rank: GameRank) {
    super();
  }

  get featureId(): number {
    return this.rank.featureId;
  }

  override createChildren(): void {
    super.createChildren();
    this.tabList.itemRender = FeatureWith_128;
  }
}
