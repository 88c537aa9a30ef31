import { CommonHeadView } from '@/component';
import { BattleService } from '@/model/service/activity/BattleService';
import { RelationService } from '@/model/service/common/social/RelationService';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { AreaBattleScoreRankView } from './AreaBattleScoreRankView';

export class AreaBattleScoreRankViewMediator extends TournamentPopupMediator<AreaBattleScoreRankView> {
  protected readonly service = this.getService(BattleService);

  override onRegister(): void {
    super.onRegister();
    const relations = this.getService(RelationService);
    this.view.on(CommonHeadView.OPEN_PROFILE_PREVIEW, relations, relations.openProfilePreview);
  }
}
