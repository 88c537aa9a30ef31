import { AbstractFullTabPopupMediator } from '@/component';
import type { CollectionCmd } from '../commands';
import type { CollectionView } from './CollectionView';

export class CollectionViewMediator extends AbstractFullTabPopupMediator<CollectionView, CollectionCmd> {
  override closeWhenFullPopup = false;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ITEM_PATH', () => this.closeHandler());
    this.onNotify('ACHIEVE_QUESTS_VIEW_OPEN', () => this.closeHandler());
  }
}
