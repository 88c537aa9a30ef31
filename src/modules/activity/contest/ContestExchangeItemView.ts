import { CountPopup, limitText, mostToBuy } from '@/component';
import type { ContestExchange } from '@/model/meta/career/ContestExchange';
import { GameData } from '@/model/meta/GameData';
import type { ContestExchangeContext } from '../commands';

const limitOf = (exchange: ContestExchange) => {
  const { limit } = exchange.getTemplate();
  return limit > 0 ? limitText('限購數量', limit - exchange.count, limit) : '';
};

function mostOf(exchange: ContestExchange): number {
  const { limit, consume } = exchange.getTemplate();
  return mostToBuy({ left: limit > 0 ? limit - exchange.count : undefined, price: consume });
}

/** How many of a good the player wants. */
export class ContestExchangeItemView extends CountPopup {
  constructor(private readonly context: ContestExchangeContext) {
    const { exchange, buyNum = 1 } = context;
    const { award, consume } = exchange.getTemplate();
    super({
      title: '大賽兌換',
      of: exchange,
      max: () => mostOf(exchange),
      first: buyNum,
      item: award!,
      description: GameData.itemData.getDesc(award!.getTemplate()),
      limit: () => limitOf(exchange),
      price: (count) => ({ id: consume!.id, num: consume!.num * count }),
      buyLabel: '兌換',
    });
  }

  get exchange(): ContestExchange {
    return this.context.exchange;
  }
}
