/*
 * Gives the popup the player's simpleData on registration and passes clicks on the award button to
 * FeatureService. Nothing is redrawn here after the request; that is left to the data which the
 * view follows.
 */
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractPopupMediator } from '@/view';
import type { FeatureForeshowView } from './FeatureForeshowView';

export class FeatureForeshowViewMediator extends AbstractPopupMediator<FeatureForeshowView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.receiveBtn.on('click', this, this.onReceive);
    view.setData(GameData.profile.simpleData);
  }

  private onReceive(): void {
    this.getService(FeatureService).receiveFeatureForeshowAward();
  }
}
