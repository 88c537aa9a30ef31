import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';

const prizes: [id: number, num: number][] = [
  [34600001, 1500],
  [10100001, 2000],
  [cardOf(227), 1],
  [34000021, 12],
  [140100001, 1],
  [32400012, 40],
];

/** What the player can choose as a round's final prize. */
export default sheet<RowOf<'luckyWheelFinal'>>(
  prizes.map(([id, num], i) => ({ id: 101 + i, activity: 3038, award: { id, num } })),
);
