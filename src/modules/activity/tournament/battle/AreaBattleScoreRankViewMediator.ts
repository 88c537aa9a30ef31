import { CommonHeadView } from '@/component';
import { RelationService } from '@/model/service/common/social/RelationService';
import { AbstractPopupMediator } from '@/view';
import type { AreaBattleScoreRankView } from './AreaBattleScoreRankView';

export class AreaBattleScoreRankViewMediator extends AbstractPopupMediator<AreaBattleScoreRankView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const relations = this.getService(RelationService);
    this.view.layout();
    this.view.on(CommonHeadView.OPEN_PROFILE_PREVIEW, relations, relations.openProfilePreview);
  }
}
