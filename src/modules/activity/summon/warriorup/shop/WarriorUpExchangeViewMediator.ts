import { onPaper } from '@/component/layout/tokens';
import type { WarriorUpExchangeTemplate } from '@/conf/summon/summon';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { WarriorUpService } from '@/model/service/activity/WarriorUpService';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { TextUtil } from '@/utils/TextUtil';
import { AbstractPopupMediator } from '@/view';
import { WarriorUpExchangeItemCmd } from '../../../commands';
import type { WarriorUpExchangeView } from './WarriorUpExchangeView';

export class WarriorUpExchangeViewMediator extends AbstractPopupMediator<WarriorUpExchangeView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('EXCHANGE', this, this.onExchange);
  }

  /** Of what can be had only once no count is asked for. */
  private onExchange(exchange: WarriorUpExchangeTemplate): void {
    const { consumeList, limitNum } = exchange;
    if (!GameUtil.checkItemConsumeList(consumeList, true, true)) return;
    if (!this.view.upType.getExchangeLeft(exchange)) TipsView.showAlert('已售罄');
    else if (limitNum === 1) this.confirm(exchange);
    else WarriorUpExchangeItemCmd.start({ exchange, buyNum: 1 });
  }

  private confirm(exchange: WarriorUpExchangeTemplate): void {
    const [{ id, num }] = exchange.consumeList;
    const price = TextUtil.getSmallPriceText(num, id, onPaper.good, true);
    const question = new AlertContext(
      GameResource.getResource('是否花費{0}購買該商品', price),
      () => this.getService(WarriorUpService).exchange(exchange),
      null,
      'center',
    );
    AlertView.confirm(Object.assign(question, { title: '兌換', singleton: true }));
  }
}
