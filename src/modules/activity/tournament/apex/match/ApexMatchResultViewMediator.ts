import { TipsView } from '@/core/ui';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { MatchResultViewMediator } from '../../match/MatchResultViewMediator';

const FINALS = 5;

export class ApexMatchResultViewMediator extends MatchResultViewMediator {
  /** The finals may have begun meanwhile. */
  protected startFight(): void {
    const apex = this.getService(ApexService);
    if (apex.stage < FINALS) apex.initPreFight();
    else TipsView.showAlert('初賽已結束無法進入戰鬥');
  }
}
