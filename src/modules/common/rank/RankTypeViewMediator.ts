import { CommonHeadView } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { RankService } from '@/model/service/common/rank/RankService';
import { RelationService } from '@/model/service/common/social/RelationService';
import { AbstractPopupMediator } from '@/view';
import { RankGoalCmd } from '../commands';
import type { RankTypeView } from './RankTypeView';
import { showRankRule } from './rankRules';

export class RankTypeViewMediator extends AbstractPopupMediator<RankTypeView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.layout();
    view.bindData(GameData.rankData);
    const relations = this.getService(RelationService);
    view.on(CommonHeadView.OPEN_PROFILE_PREVIEW, relations, relations.openProfilePreview);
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
