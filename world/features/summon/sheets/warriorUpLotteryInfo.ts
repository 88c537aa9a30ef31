import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';
import { themes } from '../warriorUpThemes';

export default sheet<RowOf<'warriorUpLotteryInfo'>>(
  themes.flatMap(({ id: type, heroes }) =>
    heroes.map((hero, i) => ({ id: type * 10 + i + 1, type, itemId: cardOf(hero) })),
  ),
  { type: 'warriorUpType', itemId: 'item' },
);
