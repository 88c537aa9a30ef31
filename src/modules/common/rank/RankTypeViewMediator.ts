import { GameData } from '@/model/meta/GameData';
import { RankService } from '@/model/service/common/rank/RankService';
import { AbstractPopupMediator } from '@/view';
import { RankGoalCmd } from '../commands';
import type { RankTypeView } from './RankTypeView';
import { showRankRule } from './rankRules';

export class RankTypeViewMediator extends AbstractPopupMediator<RankTypeView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.bindData(GameData.rankData);
    view.ruleBtn.on('click', null, () => showRankRule(view.type));
    view.goalBtn.on('click', null, () => RankGoalCmd.start(view.type));
    this.askForList();
  }

  override onReconnected(): void {
    this.askForList();
  }

  private askForList(): void {
    this.getService(RankService).getRankList(this.view.type);
  }
}
