import { askForOne } from '@/component';
import { AlertContext, AlertView, CommonRuleView, TipsView } from '@/core/ui';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import type { ContestExchange } from '@/model/meta/career/ContestExchange';
import { contestTypeOf } from '@/model/meta/career/contests';
import { GameUtil } from '@/model/meta/GameUtil';
import { ContestService } from '@/model/service/activity/contest/ContestService';
import { AbstractPopupMediator } from '@/view';
import { ContestExchangeItemCmd } from '../commands';
import type { ContestExchangeView } from './ContestExchangeView';
import { contestWords } from './contestWords';

const RULE = 6704;

export class ContestExchangeViewMediator extends AbstractPopupMediator<ContestExchangeView> {
  override onRegister(): void {
    const { view } = this;
    view.on('E_EXCHANGE', this, this.exchange);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => this.onStop(data));
  }

  private onStop(activity: AreaActivity): void {
    const type = contestTypeOf(activity);
    if (!type) return;
    const text = `${contestWords(type).title}已結束，點擊確認關閉！`;
    AlertView.alert(new AlertContext(text, () => this.removeMediator(this), null, 'center'));
  }

  /** Of a single piece no count is asked for. */
  private exchange(exchange: ContestExchange): void {
    const { consume, limit } = exchange.getTemplate();
    if (!GameUtil.checkItemConsume(consume!, true, true)) return;
    if (!exchange.checkLimitBuyNum()) {
      TipsView.showAlert('已售罄');
      return;
    }
    if (limit !== 1) {
      ContestExchangeItemCmd.start({ exchange });
      return;
    }
    const buy = () => this.getService(ContestService).contestExchange(exchange.templateId);
    askForOne(consume!, buy, { checkText: '本次登入期間不再提示' });
  }
}
