import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';

const prizes: [id: number, num: number][] = [
  [10100001, 2888],
  [34000021, 10],
  [cardOf(227), 1],
  [34000009, 20],
  [140100001, 1],
  [32000003, 60],
  [32200002, 1],
  [34500001, 20],
];

/** What the player can choose as a round's final prize. */
export default sheet<RowOf<'luckyWheelFinal'>>(
  prizes.map(([id, num], i) => ({ id: i + 1, activity: 3025, award: { id, num } })),
  { award: 'item', activity: 'activity' },
);
