import { onPaper } from '@/component/layout/tokens';
import { AlertContext, AlertView, CommonRuleView, TipsView } from '@/core/ui';
import type { AreaActivity } from '@/model/meta/activity/AreaActivity';
import type { ContestExchange } from '@/model/meta/career/ContestExchange';
import { ContestService } from '@/model/service/activity/ContestService';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractPopupMediator } from '@/view';
import { ContestExchangeItemCmd } from '../commands';
import type { ContestExchangeView } from './ContestExchangeView';

const RULE = 6704;
const ends: Record<number, string | undefined> = {
  1005: '釣魚大賽已結束，點擊確認關閉！',
  1007: '狩獵大賽已結束，點擊確認關閉！',
  1010: '種田大賽已結束，點擊確認關閉！',
};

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

  private onStop({ id }: AreaActivity): void {
    const text = ends[id];
    if (text) AlertView.alert(new AlertContext(text, () => this.removeMediator(this), null, 'center'));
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
    const price = TextUtil.getSmallPriceText(consume!.num, consume!.id, onPaper.good, true);
    const question = new AlertContext(
      GameResource.getResource('是否花費{0}購買該商品', price),
      () => this.getService(ContestService).contestExchange(exchange.templateId),
      null,
      'center',
    );
    AlertView.confirm(Object.assign(question, { title: '購買', checkText: '本次登入期間不再提示' }));
  }
}
