import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { MEET_TICKET, RELATION_JADE, TICKET, TOKEN } from '../goods';

const stops = [
  [20, RELATION_JADE, 100],
  [50, TICKET, 3],
  [100, TOKEN, 200],
  [150, JADE, 600],
  [200, MEET_TICKET, 10],
];

export default sheet<RowOf<'warriorLotteryWeekCountAward'>>(
  stops.map(([count, id, num], i) => ({ id: i + 1, count, award: [{ id, num }] })),
  { award: 'item' },
);
