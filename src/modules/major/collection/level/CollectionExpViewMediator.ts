import type { CollectionLevelTemplate } from '@/conf/devil/devil';
import { CollectionService } from '@/model/service/common/devil/CollectionService';
import { AbstractPopupMediator } from '@/view';
import type { CollectionExpView } from './CollectionExpView';

export class CollectionExpViewMediator extends AbstractPopupMediator<CollectionExpView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    view.on('RECEIVE', this, ({ level }: CollectionLevelTemplate) =>
      this.getService(CollectionService).receiveAward(level),
    );
    super.onRegister();
    this.notify('COLLECTION_LEVEL_POP_CHANGE');
  }

  override onRemove(): void {
    this.notify('COLLECTION_LEVEL_POP_CHANGE');
    super.onRemove();
  }
}
