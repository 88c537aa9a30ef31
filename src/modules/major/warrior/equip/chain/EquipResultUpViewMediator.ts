/*
 * Connects the result popup with the rest of the game: its button leads to the choice of chain
 * skills, and its removal is announced. The announcement and the guide check sit in `onRemove`, so
 * they follow however the popup was closed.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { EquipChainContext } from '@/model/meta/gear/EquipChainContext';
import { AbstractPopupMediator } from '@/view';
import { EquipChainCmd } from '../../../commands';
import { checkOpen } from '../../features';
import type { EquipResultUpView } from './EquipResultUpView';

export class EquipResultUpViewMediator extends AbstractPopupMediator<EquipResultUpView> {
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.pathBtn.on('click', this, this.openChain);
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('EQUIP_CHAIN_RESULT_CLOSE');
    GuideView.check();
  }

  /**
   * The popup closes even if the feature is still locked; `checkOpen` decides only whether the
   * chain view is started for the same hero.
   */
  private openChain(): void {
    const context = new EquipChainContext(this.view.chain.getChainWarrior());
    context.feature = GameData.featureData.getFeature(FeatureId.EQUIP_CHAIN_SKILLS);
    if (checkOpen(FeatureId.EQUIP_CHAIN_SKILLS)) EquipChainCmd.start(context);
    this.closeHandler();
  }
}
