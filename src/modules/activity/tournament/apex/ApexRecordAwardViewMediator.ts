import { AlertContext, AlertView, TipsView } from '@/core/ui';
import type { ApexPreRecord } from '@/model/meta/tournament/ApexData';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { DateUtil } from '@/utils/DateUtil';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { ApexRecordAwardView } from './ApexRecordAwardView';

export class ApexRecordAwardViewMediator extends TournamentPopupMediator<ApexRecordAwardView> {
  protected readonly service = this.getService(ApexService);

  override onRegister(): void {
    super.onRegister();
    this.view.on('RECEIVE_DAY_AWARD', this, this.offer);
  }

  private isPaid({ dayTime }: ApexPreRecord): boolean {
    return this.service.data.receiveTimeList.includes(dayTime);
  }

  private offer(day: ApexPreRecord): void {
    if (this.isPaid(day)) return;
    if (!day.awardList.length) {
      TipsView.showAlert('暫無可領取的獎勵');
      return;
    }
    const isToday = DateUtil.isToday(day.dayTime);
    const offer = new AlertContext(isToday ? '明日可領獎勵' : '今日可領獎勵', () => this.receive(day), false, 'center');
    offer.title = '初賽獎勵';
    offer.yesLabel = isToday ? '確定' : '領取';
    offer.itemList = day.awardList;
    AlertView.alert(offer);
  }

  /** Midnight may have passed since, or a teammate's phone may have been quicker. */
  private receive(day: ApexPreRecord): void {
    if (this.isPaid(day)) TipsView.showAlert('獎勵已領取');
    else if (!DateUtil.isToday(day.dayTime)) this.service.receiveDayPreAward(day.dayTime);
  }
}
