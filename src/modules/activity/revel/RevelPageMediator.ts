import { GameData } from '@/model/meta/GameData';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { RevelPageView } from './RevelPageView';

/** Drives a tab of the revel. */
export abstract class RevelPageMediator<V extends RevelPageView = RevelPageView> extends ActivityScreenMediator<V> {
  protected override get activity() {
    return this.view.activity;
  }

  override onRegister(): void {
    this.showRank();
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('REVEL_RANK_DATA_UPDATE', this.showRank);
    this.onNotify('ACTIVITY_UPDATE', ({ data }) => data === this.activity && this.view.onTimer());
  }

  /** The one rank list may be that of another screen. */
  protected showRank(): void {
    const { rankData } = GameData;
    if (rankData.type === this.view.template?.rank) this.view.setRankData(rankData);
  }
}
