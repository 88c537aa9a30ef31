import { type Exchange, ExchangeRow } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import type { TowerExchange } from '@/model/meta/activity/TowerExchange';

/** An award for vouchers. */
export class TowerExchangeItemView extends ExchangeRow<TowerExchange> {
  protected describe(exchange: TowerExchange): Exchange {
    const template = exchange.getTemplate();
    return {
      award: template?.awardItem ?? new AwardItem(),
      costs: template?.consumeItems ?? [],
      count: exchange.exchangeTimes,
      limit: template?.num ?? 0,
      remind: exchange.remind,
    };
  }
}
