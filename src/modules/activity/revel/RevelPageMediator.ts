import { GameData } from '@/model/meta/GameData';
import { RankService } from '@/model/service/common/rank/RankService';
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
    this.askForRank();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('REVEL_RANK_DATA_UPDATE', this.showRank);
    this.onNotify('ACTIVITY_UPDATE', ({ data }) => data === this.activity && this.view.onTimer());
  }

  override onReconnected(): void {
    this.askForRank();
  }

  /** Another screen may have shown its own list since the last page. */
  private askForRank(): void {
    const { template } = this.view;
    if (template) this.getService(RankService).getRankList(template.rank);
  }

  /** The one rank list may be that of another screen. */
  protected showRank(): void {
    const { rankData } = GameData;
    if (rankData.type === this.view.template?.rank) this.view.setRankData(rankData);
  }
}
