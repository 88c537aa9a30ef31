import { GameData } from '@/model/meta/GameData';
import { CollectionService } from '@/model/service/common/devil/CollectionService';
import { AbstractPopupMediator } from '@/view';
import type { CollectionActiveView } from './CollectionActiveView';

export class CollectionActiveViewMediator extends AbstractPopupMediator<CollectionActiveView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.notify('CHANGE_DIALOGUE_VISIBLE', false);
    GameData.collectionData.collectionShow = true;
  }

  override onRemove(): void {
    this.notify('CHANGE_DIALOGUE_VISIBLE', true);
    GameData.collectionData.collectionShow = false;
    this.getService(CollectionService).checkActiveOpen();
    super.onRemove();
  }
}
