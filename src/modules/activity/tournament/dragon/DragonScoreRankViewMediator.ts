import { CommonHeadView } from '@/component';
import { DragonService } from '@/model/service/activity/DragonService';
import { RelationService } from '@/model/service/common/social/RelationService';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { DragonScoreRankView } from './DragonScoreRankView';

export class DragonScoreRankViewMediator extends TournamentPopupMediator<DragonScoreRankView> {
  protected readonly service = this.getService(DragonService);

  override onRegister(): void {
    super.onRegister();
    const relations = this.getService(RelationService);
    this.view.on(CommonHeadView.OPEN_PROFILE_PREVIEW, relations, relations.openProfilePreview);
  }
}
