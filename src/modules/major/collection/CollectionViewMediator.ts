import type { Feature } from '@/model/meta/feature/Feature';
import { AbstractFullTabPopupMediator } from '@/view';
import type { CollectionCmd } from '../commands';
import type { CollectionView } from './CollectionView';

export class CollectionViewMediator extends AbstractFullTabPopupMediator<CollectionView, CollectionCmd> {
  override closeWhenFullPopup = false;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ITEM_PATH', () => this.closeHandler());
    this.onNotify('ACHIEVE_QUESTS_VIEW_OPEN', () => this.closeHandler());
  }

  override onStartAgain(tab: Feature | undefined): void {
    if (tab && this.view.tabFeatures.includes(tab)) this.onFeatureSelected(tab);
  }
}
