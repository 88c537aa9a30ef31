/*
 * Runs the shared strengthening page on the dragon service. When the page asks for a partner's
 * chains, the dragon chain popup opens with that same partner.
 */
import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { DragonEquipChainCmd } from '../../../commands';
import { PartnerPageMediator } from '../../partner/PartnerPageMediator';

export class DragonPageMediator extends PartnerPageMediator {
  protected readonly service = this.getService(DragonService);

  protected openChain(partner: ApexWarrior): void {
    DragonEquipChainCmd.start(partner);
  }
}
