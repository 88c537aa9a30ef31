import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { WorshipViewMediator } from '../WorshipViewMediator';
import type { ApexWorshipView } from './ApexWorshipView';

export class ApexWorshipViewMediator extends WorshipViewMediator<ApexWorshipView> {
  protected readonly service = this.getService(ApexService);
}
