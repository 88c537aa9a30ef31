import { ApexService } from '@/model/service/activity/tournament/ApexService';
import type { ApexCmd } from '../../../commands';
import { PartnerHubViewMediator } from '../../partner/PartnerHubViewMediator';

export class ApexViewMediator extends PartnerHubViewMediator<ApexCmd> {
  protected readonly service = this.getService(ApexService);
}
