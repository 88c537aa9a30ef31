import { CommonHeadView } from '@/component';
import type { Sprite } from '@/engine';
import { RelationService } from '@/model/service/common/social/RelationService';
import { AbstractPopupMediator } from '@/view';

export class RecordPageMediator extends AbstractPopupMediator<Sprite & { layout(): void }> {
  override onRegister(): void {
    super.onRegister();
    const relations = this.getService(RelationService);
    this.view.layout();
    this.view.on(CommonHeadView.OPEN_PROFILE_PREVIEW, relations, relations.openProfilePreview);
  }
}
