/*
 * Describes a ware of the exchange for the shared gift card, which raises one of the two events
 * named here with the ware.
 */
import { type Gift, GiftCard, limitText } from '@/component';
import type { CircleExchange } from '@/model/meta/circle/CircleExchange';

/** A ware of the exchange. */
export class CircleExchangeViewItem extends GiftCard<CircleExchange> {
  protected override readonly events = { buy: 'E_CIRCLE_EXCHANGE', locked: 'E_CIRCLE_EXCHANGE_LOCKED' };

  constructor() {
    super('small');
  }

  protected describe(ware: CircleExchange): Gift {
    const { award, consume, limit } = ware.getTemplate();
    // A closed floor locks the card with true. On an open floor an unmet condition locks it with
    // its own text, and otherwise the value is false. A limit of 0 reads as unlimited.
    return {
      title: award?.getTemplate()?.name ?? '',
      awards: award ? [award] : [],
      price: consume,
      limit: limit > 0 ? limitText('限兌', ware.left, limit) : '不限次數',
      soldOut: !ware.hasBuyCount(),
      locked: !ware.getFloor()?.unlock || (!ware.checkLimit() && ware.limitTextOf('<br>')),
    };
  }
}
