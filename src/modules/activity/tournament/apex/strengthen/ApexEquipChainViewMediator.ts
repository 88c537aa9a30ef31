import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { PartnerChainViewMediator } from '../../partner/PartnerChainViewMediator';

export class ApexEquipChainViewMediator extends PartnerChainViewMediator {
  protected readonly service = this.getService(ApexService);
}
