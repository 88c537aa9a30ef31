import { CountPopup, limitText, mostToBuy } from '@/component';
import type { WarriorUpExchangeTemplate } from '@/conf/summon/summon';
import { GameData } from '@/model/meta/GameData';
import type { WarriorUpExchangeContext } from '../../../commands';

/** How many of an exchange the player wants. */
export class WarriorUpExchangeItemView extends CountPopup {
  readonly exchange: WarriorUpExchangeTemplate;

  constructor({ exchange, buyNum }: WarriorUpExchangeContext) {
    const upType = GameData.upData.typeDic[exchange.type];
    const { award, consumeList, limitNum } = exchange;
    const left = () => upType.getExchangeLeft(exchange);
    super({
      title: '兌換',
      buyLabel: '兌換',
      of: upType,
      max: () => Math.min(...consumeList.map((price) => mostToBuy({ left: left(), price }))),
      first: buyNum,
      item: award!,
      limit: () => (limitNum > 0 ? limitText('限購數量', left(), limitNum) : ''),
      description: GameData.itemData.getDesc(award!.getTemplate()),
      price: (count) => consumeList.map(({ id, num }) => ({ id, num: num * count })),
    });
    this.exchange = exchange;
  }
}
