import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { SupportViewMediator } from '../SupportViewMediator';
import type { ApexSupportView } from './ApexSupportView';

export class ApexSupportViewMediator extends SupportViewMediator<ApexSupportView> {
  protected readonly service = this.getService(ApexService);
}
