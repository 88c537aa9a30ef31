import { JADE } from '@/conf/goods';
import { AlertContext } from '@/core/ui';
import type { FestivalCollection } from '@/model/meta/festival/FestivalCollection';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { TextUtil } from '@/utils/TextUtil';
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
  private exchange({ templateId, soldOut, consumeList, jadePrice }: FestivalCollection): void {
    const missing = consumeList.reduce(
      (sum, { id, num }) => sum + Math.max(0, num - GameData.itemData.getItemNum(id)),
      0,
    );
    if (soldOut) return;
    if (!missing) this.festival.monsterExchange(templateId);
    else if (!jadePrice) GameUtil.checkItemConsumeList(consumeList, true, true);
    else {
      const price = missing * jadePrice;
      const text = GameResource.fill(
        '材料不足，是否花費{0}抵扣？',
        TextUtil.getSmallPriceText(price, JADE, '#g', true),
      );
      const question = new AlertContext(
        text,
        () => GameUtil.checkItem(JADE, price, true, true) && this.festival.monsterExchange(templateId),
        null,
        'center',
      );
      this.askHere(Object.assign(question, { title: '兌換', singleton: true }));
    }
  }
}
