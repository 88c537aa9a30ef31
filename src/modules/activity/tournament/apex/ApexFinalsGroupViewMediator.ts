import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { FinalsGroupViewMediator } from '../FinalsGroupViewMediator';
import type { ApexFinalsGroupView } from './ApexFinalsGroupView';

export class ApexFinalsGroupViewMediator extends FinalsGroupViewMediator<ApexFinalsGroupView> {
  protected readonly service = this.getService(ApexService);
}
