import { jadeForMissing } from '@/component';
import type { FestivalCollection } from '@/model/meta/festival/FestivalCollection';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { FestivalMonsterMediator } from '../FestivalMonsterMediator';
import type { FestivalMonsterExchangeView } from './FestivalMonsterExchangeView';

export class FestivalMonsterExchangeViewMediator extends FestivalMonsterMediator<FestivalMonsterExchangeView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('E_EXCHANGE', this, this.exchange);
    view.on('E_CHECKBOX', this, ({ templateId }: FestivalCollection, wished: boolean) =>
      this.festival.remindMonsterExchange(templateId, wished),
    );
    if (!GameData.festivalData.trophies.list.length) this.onStartAgain();
  }

  /** The exchanges may have got lost on their way. */
  override onStartAgain(): void {
    this.festival.getMonsterExchangeData();
  }

  /** Jade makes up for what is missing, after a question. */
  private exchange(exchange: FestivalCollection): void {
    const { templateId, consumeList, jadePrice } = exchange;
    const price = () => jadeForMissing(consumeList, () => jadePrice);
    const pay = () => this.festival.monsterExchange(templateId);
    if (exchange.soldOut) return;
    const text = '材料不足，是否花費{0}抵扣？';
    if (price().num) this.askHere(payQuestion({ price, text, pay }, { title: '兌換' }));
    else if (jadePrice || GameUtil.checkItemConsumeList(consumeList, true, true)) pay();
  }
}
