import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import type { AwakenSkill } from '@/model/meta/warrior/AwakenSkill';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { ApexAwakenSkillCmd, ApexEquipChainCmd, ApexWarriorWeaponInfoCmd } from '../../../commands';
import { PartnerPageMediator } from '../../partner/PartnerPageMediator';

export class ApexPageMediator extends PartnerPageMediator {
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    this.view.on('AWAKEN_SKILL_CLICK', this, (skill: AwakenSkill) => ApexAwakenSkillCmd.start(skill));
  }

  protected openChain(partner: ApexWarrior): void {
    ApexEquipChainCmd.start(partner);
  }

  protected override openWeapon(partner: ApexWarrior): void {
    ApexWarriorWeaponInfoCmd.start(partner);
  }
}
