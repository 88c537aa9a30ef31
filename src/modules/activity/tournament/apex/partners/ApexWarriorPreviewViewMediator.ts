import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { PartnerPreviewViewMediator } from '../../partner/PartnerPreviewViewMediator';

export class ApexWarriorPreviewViewMediator extends PartnerPreviewViewMediator {
  protected readonly service = this.getService(ApexService);
}
