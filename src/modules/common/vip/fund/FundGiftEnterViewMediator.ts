import { AbstractFullTabPopupMediator } from '@/component';
import type { PreLoadObj } from '@/media/PreLoadObj';
import { FUNDS } from '@/model/meta/activity/FundGiftData';
import type { FundGiftEnterView } from './FundGiftEnterView';

export class FundGiftEnterViewMediator extends AbstractFullTabPopupMediator<FundGiftEnterView> {
  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACTIVITY_STOP', ({ data }) => data.id in FUNDS && this.showAnew());
    this.onNotify('ACTIVITY_START', ({ data }) => data.id in FUNDS && this.showAnew());
  }

  /** The first page waits for none: the VIP frame around it would be empty meanwhile. */
  override getUIBgUrl(featureId: number): PreLoadObj | null {
    return this.current && super.getUIBgUrl(featureId);
  }

  /** A fund that is over gives way to the other one. */
  private showAnew(): void {
    const { view } = this;
    const tabs = view.tabFeatures;
    if (!view.currentFeature || !tabs.includes(view.currentFeature)) view.currentFeature = tabs[0] ?? null;
    view.nothingView.visible = !tabs.length;
    view.updateFeatureList();
    this.selectFeature();
  }
}
