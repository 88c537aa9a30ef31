/*
 * Runs the shared popup of equipment chains on the dragon service and adds nothing else.
 */
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { PartnerChainViewMediator } from '../../partner/PartnerChainViewMediator';

export class DragonEquipChainViewMediator extends PartnerChainViewMediator {
  protected readonly service = this.getService(DragonService);
}
