import { CommonHeadView } from '@/component';
import { isContestActivity } from '@/model/meta/career/contests';
import { RelationService } from '@/model/service/common/social/RelationService';
import { AbstractPopupMediator } from '@/view';
import type { ContestRankView } from './ContestRankView';

export class ContestRankViewMediator extends AbstractPopupMediator<ContestRankView> {
  override onRegister(): void {
    const { view } = this;
    view.layout();
    view.on('TAB_SELECTED', view, view.select);
    const relations = this.getService(RelationService);
    view.on(CommonHeadView.OPEN_PROFILE_PREVIEW, relations, relations.openProfilePreview);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => isContestActivity(data) && this.removeMediator(this));
  }
}
