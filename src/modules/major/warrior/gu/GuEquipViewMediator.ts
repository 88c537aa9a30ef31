import { InnFeature } from '@/conf/inn/InnConstants';
import { TipsView } from '@/core/ui';
import type { WarriorGu } from '@/model/meta/gu/WarriorGu';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractPopupMediator } from '@/view';
import { GuReplaceCmd, WarriorFcCmd } from '../../commands';
import type { GuEquipView } from './GuEquipView';

export class GuEquipViewMediator extends AbstractPopupMediator<GuEquipView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.guBtn.on('click', this, () => this.getService(FeatureService).openFeature(InnFeature.GU));
    view.on('E_SLOT', this, this.openSlot);
    view.on('CLIKC_FC_DETAIL', this, () => WarriorFcCmd.start(view.warrior));
  }

  private openSlot(slot: WarriorGu): void {
    if (slot.gu || slot.isOpen()) GuReplaceCmd.start(slot);
    else TipsView.showAlert(slot.getLockDesc());
  }
}
