/*
 * Keeps the partner page and the navigation bar in step: opening the page announces and selects
 * its entry in the bar, and removing the page leaves that entry.
 */
import { AbstractFullTabPopupMediator } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Notice } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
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
    // A path may lead here from screens that hide the navigation bar, which is the only way on.
    this.notify('NAVIGATE_CLICK', FeatureId.PARTNERS);
    GameData.featureData.setSelectedNavigate(FeatureId.PARTNERS);
  }

  override onNavigateClick(notice: Notice<'NAVIGATE_CLICK'>): void {
    // `onRegister` itself sends this notice for the page's own entry, so that one is dropped here,
    // and only those for other entries reach the base class.
    if (notice.data !== FeatureId.PARTNERS) super.onNavigateClick(notice);
  }

  override onRemove(): void {
    GameData.featureData.leaveNavigate(FeatureId.PARTNERS);
    super.onRemove();
  }
}
