import { COPPER, JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { giftIds } from './item.favor';

/** The last level needs nearly all friends at their best. */
export default sheet<RowOf<'credit'>>(
  Array.from({ length: 25 }, (_, i): RowOf<'credit'> => {
    const id = i + 1;
    return {
      id,
      creditNum: 12 * id * (id + 1),
      awardList: [
        id % 5 ? { id: COPPER, num: id * 1000 } : { id: JADE, num: id * 20 },
        { id: giftIds[Math.floor(i / 5)], num: 2 },
      ],
    };
  }),
  { awardList: 'item' },
);
