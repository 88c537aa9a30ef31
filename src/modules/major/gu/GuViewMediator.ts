import { AbstractFullTabPopupMediator } from '@/component';
import type { Mediator } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import type { GuContext } from '@/model/meta/gu/GuContext';
import type { GuCmd } from '../commands';
import { GuView } from './GuView';

export class GuViewMediator extends AbstractFullTabPopupMediator<GuView, GuCmd> {
  /** The pages of a single gu lie over it. */
  override closeWhenFullPopup = false;

  override onStartAgain(context: GuContext | undefined): void {
    const tab = GuView.tabOf(context?.featureId);
    this.view.context = context;
    if (!tab || !this.view.tabFeatures.includes(tab)) return;
    // The page that shows opens anew for what is wanted on it.
    if (tab === this.view.currentFeature && context?.childType) this.createTabView();
    else this.onFeatureSelected(tab);
  }

  override onFeatureSelected(feature: Feature): void {
    super.onFeatureSelected(feature);
    GuideView.check();
  }

  protected override get pageContext(): GuContext | undefined {
    return this.view.context;
  }

  /** What the screen was opened for concerns only the first page. */
  protected override createPage(feature: Feature): Mediator | null {
    const page = super.createPage(feature);
    this.view.context = undefined;
    return page;
  }
}
