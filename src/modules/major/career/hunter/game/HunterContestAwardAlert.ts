import { ResultPopup } from '@/component';
import type { Callback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { HuntSummary } from './HuntSummary';

/** The end of a hunt in the contest: its score, beside the best one so far. */
export class HunterContestAwardAlert extends ResultPopup {
  constructor(handler: Callback) {
    super({ frame: 'card', title: '大賽', holdsFirstSecond: true, handler });
  }

  override createChildren(): void {
    super.createChildren();
    const best = GameResource.fill('最高積分：{0}', GameData.contestData.contestScore);
    this.stack(new HuntSummary(GameData.careerData.hunterInfo, '本輪積分', '分', best));
  }
}
