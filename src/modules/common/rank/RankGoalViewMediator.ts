import { GameData } from '@/model/meta/GameData';
import { RankGoalService } from '@/model/service/common/rank/RankGoalService';
import { AbstractPopupMediator } from '@/view';
import type { RankGoalView } from './RankGoalView';
import { RankGoalViewItem } from './RankGoalViewItem';

export class RankGoalViewMediator extends AbstractPopupMediator<RankGoalView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(RankGoalService);
    view.bindData(GameData.rankData.rankTypeMap[view.type] ?? null);
    view.on(RankGoalViewItem.RANK_GOAL_VIEW_ITEM, null, (id: number) => service.receiveRankGoal(id));
    service.getRankGoalListByType(view.type);
  }

  override onReconnected(): void {
    this.getService(RankGoalService).getRankGoalListByType(this.view.type);
  }
}
