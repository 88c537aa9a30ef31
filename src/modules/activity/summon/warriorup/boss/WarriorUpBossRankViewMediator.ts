import { type ButtonTabData, CommonHeadView } from '@/component';
import { RelationService } from '@/model/service/common/social/RelationService';
import { WarriorUpPopupMediator } from '../WarriorUpPopupMediator';
import type { WarriorUpBossRankView } from './WarriorUpBossRankView';

export class WarriorUpBossRankViewMediator extends WarriorUpPopupMediator<WarriorUpBossRankView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const relations = this.getService(RelationService);
    view.on('TAB_SELECTED', this, ({ data }: ButtonTabData<number>) => view.onTabSelected(data));
    view.on(CommonHeadView.OPEN_PROFILE_PREVIEW, relations, relations.openProfilePreview);
  }
}
