import { COPPER, JADE } from '@/conf/goods';
import { type Goods, type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';

const tier = (type: number, money: number, ...days: Goods[][]) =>
  days.map((awards, i) => ({ id: type * 100 + i + 1, type, money, day: i + 1, awards }));

/** Three days of awards for each tier; the first one brings a partner. */
export default sheet<RowOf<'firstRecharge'>>(
  [
    ...tier(
      1,
      0,
      [
        { id: cardOf(229), num: 1 },
        { id: COPPER, num: 50_000 },
      ],
      [
        { id: JADE, num: 200 },
        { id: 32000002, num: 10 },
      ],
      [
        { id: 32000003, num: 5 },
        { id: 32400011, num: 10 },
      ],
    ),
    ...tier(
      2,
      300,
      [
        { id: cardOf(221), num: 1 },
        { id: COPPER, num: 200_000 },
      ],
      [
        { id: JADE, num: 500 },
        { id: 34000022, num: 5 },
      ],
      [
        { id: 34000021, num: 2 },
        { id: 32400012, num: 5 },
      ],
    ),
  ],
  { awards: 'item' },
);
