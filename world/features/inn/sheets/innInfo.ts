import { INN_COPPER } from '@/conf/inn/InnConstants';
import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, WOOD, SILK] = [10100001, 34000031, 34000032];

/** The inn's levels, each with what leads to the next, and what reaching it has brought. */
export default sheet<RowOf<'innInfo'>>(
  Array.from({ length: 10 }, (_, i) => {
    const level = i + 1;
    return {
      level,
      exp: 200 * level ** 2,
      yaoheTime: 3000,
      consumes: [{ id: INN_COPPER, num: 400 * level ** 2 }],
      awards: [
        { id: JADE, num: 20 + 10 * level },
        { id: WOOD, num: 2 * level },
        { id: SILK, num: level },
      ],
      drawConsume: 200 * level,
      drawCurrency: 500 + 500 * level,
      drawExp: 20 * level,
    };
  }),
  { consumes: 'item', awards: 'item' },
  ['level'],
);
