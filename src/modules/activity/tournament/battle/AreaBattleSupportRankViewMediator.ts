import { BattleService } from '@/model/service/activity/tournament/BattleService';
import { AreaBattleSupportCmd, type SupportContext } from '../../commands';
import { GuessListViewMediator } from '../GuessListViewMediator';
import type { AreaBattleSupportRankView } from './AreaBattleSupportRankView';

export class AreaBattleSupportRankViewMediator extends GuessListViewMediator<AreaBattleSupportRankView> {
  protected readonly service = this.getService(BattleService);

  protected openSupport(context: SupportContext): void {
    AreaBattleSupportCmd.start(context);
  }
}
