import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { LIMIT_TICKET, PAID_GIFT } from '../goods';

const [RUN, DAY] = [1, 2];
const tickets = (num: number) => [{ id: LIMIT_TICKET, num }];

export default sheet<RowOf<'warriorLimitLotteryGift'>>(
  [
    { id: 1, order: 1, desc: '每日贈禮', award: tickets(1), limitType: DAY, limitNum: 1 },
    {
      id: 2,
      order: 2,
      desc: '靈玉禮包',
      award: tickets(5),
      consume: { id: JADE, num: 1200 },
      limitType: DAY,
      limitNum: 2,
    },
    { id: 3, order: 3, desc: '限定禮包', shopId: PAID_GIFT, limitType: RUN, limitNum: 3 },
  ],
  { award: 'item', consume: 'item', shopId: 'shopItem' },
);
