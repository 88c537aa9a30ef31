import { FeatureId } from '@/conf/feature/FeatureId';
import type { Notice } from '@/core/mvc';
import { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { AbstractFullTabPopupMediator, GameApp } from '@/view';
import type { PartnerCmd } from '../../commands';
import type { PartnerView } from './PartnerView';

export class PartnerViewMediator extends AbstractFullTabPopupMediator<PartnerView, PartnerCmd> {
  override hideNavigator = false;
  override hideRes = true;
  override hideTopChat = true;
  override closeWhenFullPopup = false;
  override showSceneWhenClose = true;

  override onRegister(): void {
    super.onRegister();
    this.comeUp();
  }

  override onStartAgain(tab: PartnerCmd['context']): void {
    this.comeUp();
    GameApp.getInstance().bringToFront(this.view);
    if (tab instanceof Feature) this.onFeatureSelected(tab);
  }

  override onNavigateClick(notice: Notice<'NAVIGATE_CLICK'>): void {
    if (notice.data !== FeatureId.PARTNERS) super.onNavigateClick(notice);
  }

  override onRemove(): void {
    GameData.featureData.leaveNavigate(FeatureId.PARTNERS);
    super.onRemove();
  }

  /** A path may lead here from screens that hide the navigation bar, which is the only way on. They close as for its button. */
  private comeUp(): void {
    this.notify('NAVIGATE_CLICK', FeatureId.PARTNERS);
    GameData.featureData.setSelectedNavigate(FeatureId.PARTNERS);
  }
}
