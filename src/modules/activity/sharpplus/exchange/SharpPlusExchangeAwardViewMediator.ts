import { onPaper } from '@/component/layout/tokens';
import type { SharpPlusExchangeTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { AlertContext } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { TextUtil } from '@/utils/TextUtil';
import { SharpPlusScreenMediator } from '../SharpPlusScreenMediator';
import type { SharpPlusExchangeAwardView } from './SharpPlusExchangeAwardView';

export class SharpPlusExchangeAwardViewMediator extends SharpPlusScreenMediator<SharpPlusExchangeAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view, event } = this;
    view.on('E_EXCHANGE', this, this.onSharpExchange);
    view.on('E_CHECKBOX', this, ({ id }: SharpPlusExchangeTemplate) => event.exchangeCheckBox(id));
  }

  /** Jade makes up for what is missing, after a question. */
  private onSharpExchange({ id, consumeList }: SharpPlusExchangeTemplate): void {
    const { sharpData, itemData } = GameData;
    const exchange = (haveRes: boolean) => this.event.exchangeAward(id, haveRes);
    if (GameUtil.checkItemConsumeList(consumeList)) {
      exchange(true);
      return;
    }
    const price = consumeList.reduce((sum, cost) => {
      const missing = Math.max(0, cost.num - itemData.getItemNum(cost.id));
      return sum + missing * (GameConfig.getItemTemplate(cost.id)?.price?.num ?? 0);
    }, 0);
    const makeUp = () => GameUtil.checkItem(JADE, price, true, true) && exchange(false);
    if (sharpData.nextNoConfirm) {
      makeUp();
      return;
    }
    const jade = TextUtil.getSmallPriceText(price, JADE, onPaper.good, true);
    const question = new AlertContext(
      `兌換道具不足${GameResource.fill('<br>是否使用<#o>{0}<#n>補全並兌換物品？', jade)}`,
      (isSilenced: boolean) => {
        sharpData.nextNoConfirm ||= isSilenced;
        makeUp();
      },
      null,
      'center',
    );
    const more = { title: '消耗', check: true, checkText: '本次登入期間不再提示', singleton: true };
    this.askHere(Object.assign(question, more));
  }
}
