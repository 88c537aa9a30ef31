import type { Feature } from '@/model/meta/feature/Feature';
import { AbstractFullTabPopupMediator } from '@/view';
import type { DirectBuyGiftEnterCmd } from '../../commands';
import type { DirectBuyGiftEnterView } from './DirectBuyGiftEnterView';

export class DirectBuyGiftEnterViewMediator extends AbstractFullTabPopupMediator<
  DirectBuyGiftEnterView,
  DirectBuyGiftEnterCmd
> {
  override onStartAgain(tab?: Feature): void {
    if (tab && this.view.tabFeatures.includes(tab)) this.onFeatureSelected(tab);
  }
}
