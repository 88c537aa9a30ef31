import type { ContestDailyLoginTemplate } from '@/conf/career/ContestDailyLoginTemplate';
import { CommonRuleView } from '@/core/ui';
import { ContestService } from '@/model/service/activity/contest/ContestService';
import type { ContestDailyLoginView } from './ContestDailyLoginView';
import { ContestScreenMediator } from './ContestScreenMediator';

const RULE = 6705;

/** The server decides which day can be received. */
export class ContestDailyLoginViewMediator extends ContestScreenMediator<ContestDailyLoginView> {
  override onRegister(): void {
    const { view } = this;
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.on('E_Daily_LOGIN_AWARD_CLICK', this, ({ id }: ContestDailyLoginTemplate) =>
      this.getService(ContestService).receiveContestDayLogin(id),
    );
    super.onRegister();
  }
}
