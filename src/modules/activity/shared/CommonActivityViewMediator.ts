import { AbstractFullTabPopupMediator } from '@/component';
import type { Command } from '@/core/mvc';
import type { Activity } from '@/model/meta/activity/Activity';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import type { RegionActivity } from '@/model/meta/activity/RegionActivity';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { CommonActivityView } from './CommonActivityView';

/** Drives a hub of activities. A page leaves when its activity stops; the hub says so, and shows it anew with the next run. */
export class CommonActivityViewMediator<
  V extends CommonActivityView = CommonActivityView,
  K extends Command<unknown> | undefined = Command<unknown> | undefined,
> extends AbstractFullTabPopupMediator<V, K> {
  /** The player comes back from wherever a page has sent him. */
  override closeWhenFullPopup = false;

  override onRegister(): void {
    super.onRegister();
    GameData.featureData.on('FEATURE_UPDATE', this, () => this.view.callLater(this, this.checkPage));
    this.checkPage();
  }

  override listNotify(): void {
    super.listNotify();
    for (const stop of ['ACTIVITY_STOP', 'AREA_ACTIVITY_STOP', 'REGION_ACTIVITY_STOP'] as const) {
      this.onNotify(stop, ({ data }) => this.endPage(data));
    }
  }

  /** The page hears of another tap on its own tab, and may ask again for what has not come. */
  override onFeatureSelected(feature: Feature): void {
    if (feature === this.view.currentFeature && this.current?.removed === false)
      this.current.onStartAgain(this.pageContext);
    super.onFeatureSelected(feature);
  }

  override createTabView(): void {
    super.createTabView();
    if (!this.removed) this.view.nothingView.visible = !this.view.currentFeature;
  }

  /** Also when the next run follows at once: what it shows is of the last one. */
  private endPage({ kind, id }: Activity | AreaActivity | RegionActivity): void {
    const { view, current } = this;
    if (!current || view.currentFeature?.getTemplate()?.[kind] !== id) return;
    this.removeMediator(current);
    view.callLater(this, this.checkPage);
  }

  private checkPage(): void {
    const { view, current } = this;
    const isGone = current ? current.removed : view.nothingView.visible;
    if (!isGone) return;
    view.nothingView.visible = true;
    if (view.currentFeature && view.tabFeatures.includes(view.currentFeature)) this.selectFeature();
  }
}
