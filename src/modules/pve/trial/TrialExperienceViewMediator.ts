/*
 * Connects the trial map with its data. It draws the map once when registered and again for
 * another tab, and hands a tapped place to the service that opens features.
 */
import type { ButtonTabData } from '@/component';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractPopupMediator } from '@/view';
import type { TrialExperienceView } from './TrialExperienceView';

export class TrialExperienceViewMediator extends AbstractPopupMediator<TrialExperienceView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.draw(true);
    view.checkTipNum();
    view.on('TAB_SELECTED', this, this.onTabSelected);
    view.on('FEATURE_CLICK', this, ({ id }: Feature) => this.getService(FeatureService).openFeature(id));
    // Only the tabs' tips are counted anew; the rocks listen to their features themselves.
    for (const feature of GameData.trialData.placeFeatures) feature.onUpdate(view, view.checkTipNum);
  }

  private onTabSelected({ data: type }: ButtonTabData<number>): void {
    const { view } = this;
    // Without this, a tap on the chosen tab would slide everything in again.
    if (type === view.trialType) return;
    view.trialType = type;
    view.draw(true);
  }
}
