import { CommonHeadView } from '@/component';
import { RelationService } from '@/model/service/common/social/RelationService';
import { AbstractPopupMediator } from '@/view';
import type { YamaBossHurtRankView } from './YamaBossHurtRankView';

export class YamaBossHurtRankViewMediator extends AbstractPopupMediator<YamaBossHurtRankView> {
  override onRegister(): void {
    super.onRegister();
    const relations = this.getService(RelationService);
    this.view.on(CommonHeadView.OPEN_PROFILE_PREVIEW, relations, relations.openProfilePreview);
  }
}
