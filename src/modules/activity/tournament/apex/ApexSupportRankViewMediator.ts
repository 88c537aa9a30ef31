import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { ApexSupportCmd, type SupportContext } from '../../commands';
import { GuessListViewMediator } from '../GuessListViewMediator';
import type { ApexSupportRankView } from './ApexSupportRankView';

export class ApexSupportRankViewMediator extends GuessListViewMediator<ApexSupportRankView> {
  protected readonly service = this.getService(ApexService);

  protected openSupport(context: SupportContext): void {
    ApexSupportCmd.start(context);
  }
}
