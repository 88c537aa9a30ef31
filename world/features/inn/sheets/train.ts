import { COPPER, JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const HOURS = 4;

const bubbles = ['嘿！', '再來一百下。', '它今天沒有還手。', '別數，一數就累。', '有沒有茶？', '師父說打的是自己。'];

/** The rooms, by the inn's level that each needs and its price. No inn reaches the last one yet. */
export default sheet<RowOf<'train'>>(
  [
    [1, 0, 0],
    [2, COPPER, 5000],
    [3, COPPER, 20_000],
    [5, JADE, 100],
    [6, JADE, 200],
    [8, JADE, 300],
    [10, JADE, 500],
    [12, JADE, 800],
  ].map(([level, id, num], i) => ({
    id: 1001 + i,
    level,
    trainTime: HOURS,
    consumeList: num ? [{ id, num }] : [],
    bubbles: bubbles.filter((_, k) => (k + i) % 3),
  })),
  { consumeList: 'item' },
);
