import type { Feature } from '@/model/meta/feature/Feature';
import { AbstractFullTabPopupMediator } from '@/view';
import type { BagCmd } from '../commands';
import type { BagView } from './BagView';

export class BagViewMediator extends AbstractFullTabPopupMediator<BagView, BagCmd> {
  override onStartAgain(tab: Feature | undefined): void {
    if (tab && this.view.tabFeatures.includes(tab)) this.onFeatureSelected(tab);
  }
}
