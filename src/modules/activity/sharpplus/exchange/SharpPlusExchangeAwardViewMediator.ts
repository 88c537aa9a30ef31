import { jadeForMissing } from '@/component';
import type { SharpPlusExchangeTemplate } from '@/conf/activity/activity';
import { askUnless, type Silence } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { SharpPlusScreenMediator } from '../SharpPlusScreenMediator';
import type { SharpPlusExchangeAwardView } from './SharpPlusExchangeAwardView';

const SILENCE: Silence = {
  checkText: '本次登入期間不再提示',
  isKept: () => GameData.sharpData.nextNoConfirm,
  keep: () => {
    GameData.sharpData.nextNoConfirm = true;
    GameData.sharpData.update();
  },
};

export class SharpPlusExchangeAwardViewMediator extends SharpPlusScreenMediator<SharpPlusExchangeAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view, event } = this;
    view.on('E_EXCHANGE', this, this.onSharpExchange);
    view.on('E_CHECKBOX', this, ({ id }: SharpPlusExchangeTemplate, wished: boolean) =>
      event.exchangeCheckBox(id, wished),
    );
  }

  /** Jade makes up for what is missing, after a question. */
  private onSharpExchange(exchange: SharpPlusExchangeTemplate): void {
    const price = () => jadeForMissing(exchange.consumeList);
    const pay = () => this.event.exchangeAward(exchange.id, GameUtil.checkItemConsumeList(exchange.consumeList));
    const text = '兌換道具不足<br>是否使用<#o>{0}<#n>補全並兌換物品？';
    const question = payQuestion({ price, text, pay }, { title: '消耗', until: () => this.removed });
    if (GameUtil.checkItemConsumeList(exchange.consumeList)) pay();
    else askUnless(SILENCE, question);
  }
}
