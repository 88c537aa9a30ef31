import { AbstractFullTabPopupMediator } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { ResonateCmd } from '../../commands';
import { NOT_OPEN } from '../features';
import type { ResonateView } from './ResonateView';

export class ResonateViewMediator extends AbstractFullTabPopupMediator<ResonateView, ResonateCmd> {
  override closeWhenFullPopup = false;
  override hideWhenShowFight = true;
  override hideTopChat = true;

  override onRegister(): void {
    const { view } = this;
    if (view.currentFeature && !this.enters(view.currentFeature)) view.currentFeature = null;
    super.onRegister();
  }

  override onFeatureSelected(feature: Feature): void {
    if (feature === this.view.currentFeature || this.enters(feature)) super.onFeatureSelected(feature);
  }

  override getUIUrl(featureId?: number): string[] | null {
    if (featureId !== FeatureId.RESONANCE_TROUGH) return null;
    return ['light', 'column', 'pearl'].map((name) => AssetsUtil.getResonateUrl(name));
  }

  /** Tells what the player has to know about a tab, and whether it opens. The arena does so also for a lonely player. */
  private enters(feature: Feature): boolean {
    const isAlone = feature.id === FeatureId.RESONANCE_ARENA && GameData.warriorData.recruitedList.length < 2;
    if (isAlone) TipsView.showAlert('招募更多夥伴可以參與登仙臺');
    else if (!this.hasPage(feature)) TipsView.showAlert(NOT_OPEN);
    return this.hasPage(feature);
  }
}
