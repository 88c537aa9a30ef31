import { askForOne } from '@/component';
import type { WarriorUpExchangeTemplate } from '@/conf/summon/summon';
import { TipsView } from '@/core/ui';
import { GameUtil } from '@/model/meta/GameUtil';
import { WarriorUpService } from '@/model/service/activity/summon/WarriorUpService';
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
    const buy = () => this.getService(WarriorUpService).exchange(exchange);
    askForOne(exchange.consumeList, buy, { title: '兌換' });
  }
}
