import type { Feature } from '@/model/meta/feature/Feature';
import { AbstractFullTabPopupMediator } from '@/view';
import type { YamaBossAwardView } from './YamaBossAwardView';

export class YamaBossAwardViewMediator extends AbstractFullTabPopupMediator<YamaBossAwardView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    this.view.layout();
    super.onRegister();
  }

  override onStartAgain(feature: Feature | null): void {
    if (feature) this.onFeatureSelected(feature);
  }
}
