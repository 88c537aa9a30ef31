import type { Command } from '@/core/mvc';
import type { Feature } from '@/model/meta/feature/Feature';
import { AbstractFullTabPopupMediator } from '@/view';
import type { CareerFrameView } from './CareerFrameView';

/** Drives the frame of a career. Started again, it comes to the front on the tab that is asked for. */
export class CareerFrameViewMediator<
  V extends CareerFrameView,
  K extends Command<Feature | undefined>,
> extends AbstractFullTabPopupMediator<V, K> {
  override onStartAgain(feature: Feature | undefined): void {
    if (feature && this.view.tabFeatures.includes(feature)) this.onFeatureSelected(feature);
  }
}
