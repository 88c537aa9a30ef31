import { EquipChainSkillSelectView } from '@/component';
import type { EquipChainSkill } from '@/model/meta/gear/EquipChainSkill';
import { EquipService } from '@/model/service/common/gear/EquipService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';

export class EquipChainSkillSelectViewMediator extends AbstractPopupMediator<
  EquipChainSkillSelectView<EquipChainSkill>
> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.selectBtn.on('click', this, this.select);
  }

  private select(): void {
    const { warrior, chainId, pos } = this.view.chainSkill;
    this.getService(ProfileService).finishGuide(EquipChainSkillSelectView.GUIDE);
    this.getService(EquipService).selectEquipChainSkill(warrior.templateId, chainId, pos);
    this.closeHandler();
  }
}
