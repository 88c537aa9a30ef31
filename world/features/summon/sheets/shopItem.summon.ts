import { type RowOf, sheet } from '../../../game/sheet';
import { LIMIT_TICKET, PAID_GIFT } from '../goods';

export default sheet<RowOf<'shopItem'>>([
  {
    id: PAID_GIFT,
    name: '限定禮包',
    type: 1,
    order: PAID_GIFT,
    payId: 4,
    otherAwards: [{ id: LIMIT_TICKET, num: 10 }],
  },
]);
